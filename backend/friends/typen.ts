/** What two members are to each other, from the first request on. There is one for both of them. */
export interface Freundschaft {
  /** Who asked whom, and when. */
  von: string
  an: string
  gefragt: number
  /** Since when they are friends; until then the request waits. */
  seit?: number
  /** Which of the two count the other among their close friends. */
  eng: string[]
}
