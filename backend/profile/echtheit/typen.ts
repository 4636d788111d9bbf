/** What is known of a member's selfies. Whether one has proven them stands in the account, which "/me" answers. */
export interface Selfiestand {
  /** What the next selfie must show. After one that lacked it, it stays the same. */
  geste?: { id: string; bis: number }
  /** Selfies in a row that lacked their gesture. */
  verfehlt: number
  /** One that a person still has to look at; it is deleted with their answer. */
  selfie?: string
  /** When a selfie has proven the member. */
  seit?: number
  /** The picture that one was compared with, while another leads the profile. */
  belegt?: { bild: string; seit?: number }
}

/** What the comparison can find. */
export type Befund = 'gut' | 'geste' | 'gesicht' | 'person' | 'pruefung'
