/** A place on earth, in degrees, for all that computes with places; records may keep another form. */
export interface Punkt {
  lat: number
  lon: number
}

/** GET "/me/chat-live" lists them in `live`: where this device shows its member's place. */
export interface ChatLive {
  id: string
  /** Until when. */
  bis?: string
}
