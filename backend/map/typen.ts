/** Somebody shows for a while where they are. */
export interface Live {
  chat: string
  von: string
  /** The sign-in that began it: only its device goes on reporting. */
  anmeldung: string
  /** From it comes each reader's own address of the map. */
  geheim: string
  bis: number
  lat: number
  lng: number
  genauigkeit_m: number
  /** When they were there. */
  um: number
}
