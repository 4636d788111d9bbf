/** How a call of two stands. */
export type Anrufstatus = 'klingelt' | 'angenommen' | 'abgelehnt' | 'verpasst' | 'besetzt' | 'beendet'

/** What one side tells the other until they are connected, and whenever they have to find each other anew. */
export type Signalart = 'angebot' | 'antwort' | 'ice' | 'ende'

export interface Anrufsignal {
  /** Rises within the call. */
  id: number
  art: Signalart
  /** JSON. */
  daten: string
}

/** POST "/me/chats/{id}/anruf" and "/me/freundschaften/{id}/anruf". */
export interface AnrufBegonnen {
  anruf_id: string
  ice: RTCIceServer[]
}

/** POST "/me/anrufe/{id}/annehmen": who calls, and how to find them. */
export interface AnrufAngenommen {
  ice: RTCIceServer[]
  video: boolean
  name: string
  foto?: string | null
  von: string
}

/** GET "/me/anrufe/{id}/signale?nach={id}": what the other side has said since. */
export interface Signale {
  stand: { status: Anrufstatus }
  signale: Anrufsignal[]
}

/** A call that rings for the member. */
export interface WartenderAnruf {
  anruf_id: string
  /** Their chat, where they have one. */
  match_id?: string
  name: string
  von: string
  foto?: string | null
  video: boolean
}

/** A call as the list of calls shows it. */
export interface Anrufeintrag {
  anruf_id: string
  name: string
  user_id: string
  foto?: string | null
  match_id?: string
  video: boolean
  verpasst: boolean
  richtung: 'raus' | 'rein'
  zeit: string
  dauer_s: number
  /** The other is one of the member's favourites. */
  favorit: boolean
}
