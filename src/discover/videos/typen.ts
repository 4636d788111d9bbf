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
  /** Answers with the film's own address: players send no token, so it is good for a while only. */
  medien: string
  /** The open topic that it was posted to. */
  raum?: string
  gruende: Kurzvideogrund[]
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
  videos: Kurzvideo[]
  /** Where the next page begins. */
  weiter: string | null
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
export type KurzvideoGeteilt = Pick<Kurzvideo, 'id' | 'status' | 'reason'>

/** GET "/kurzvideos/von/{id}". */
export interface VideosVon {
  name: string
  videos: Kurzvideo[]
}
