/** Two who found each other here and stay together. */
export interface Paar {
  von: string
  an: string
  status: 'requested' | 'confirmed' | 'gifted'
  /** When both are asked whether they still are. */
  faellig: number
  /** Both have been told. */
  gefragt?: boolean
  /** Who is still with the other, and whether the service may tell their story. */
  checkins: Record<string, { geschichte: boolean }>
  /** What they got. */
  geschenk: string
}
