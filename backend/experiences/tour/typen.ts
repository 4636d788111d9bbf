/** Where somebody is right now. Only the last place is known, and nowhere written down. */
export interface Standort {
  erlebnis: string
  wer: string
  lat: number
  lon: number
  um: number
}
