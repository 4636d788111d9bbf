/** Why the feed shows a video. */
export type Kurzvideogrund = 'raum' | 'naehe' | 'neu'

/** A short video, as the feed and its author see it. */
export interface Kurzvideo {
  id: string
  user_id: string
  name: string
  text?: string
  /** The path of its picture. */
  vorschau: string
  /** The path of its film. */
  medien: string
  /** The path of a call that gives the film an address of its own. */
  link?: string
  /** The open topic that it was posted to. */
  raum?: string
  gruende?: Kurzvideogrund[]
  herzen: number
  mein_herz: boolean
  kommentare?: number
  eigen: boolean
  status: 'review' | 'approved' | 'rejected'
  /** For everybody who may see the feed; else for its author alone. */
  oeffentlich: boolean
  /** Why it was refused. */
  reason?: string
  created_at: string
  /** The member's own is still being made smaller: how much of it is, from 0 to 1. */
  anteil?: number
}

/** GET "/kurzvideos/feed". */
export interface Kurzvideoseite {
  videos?: Kurzvideo[]
  /** Where the next page begins, where there is one. */
  weiter?: string | number | null
}

export interface KurzvideoKommentar {
  id: string
  name: string
  text: string
  loeschbar: boolean
}

/** GET "/me/kurzvideos/zugang". */
export interface KurzvideoZugang {
  sehen: boolean
  grund?: 'selfie' | 'alter'
}

/** POST "/me/kurzvideos". */
export type KurzvideoGeteilt = Pick<Kurzvideo, 'status' | 'reason'> & { id?: string }

/** GET "/kurzvideos/von/{id}". */
export interface VideosVon {
  name: string
  videos?: Kurzvideo[]
}
