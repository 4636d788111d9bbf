import type { Person } from '@/shell/typen'

/** What has become of a call of two. */
export type Anrufstatus = 'angenommen' | 'abgelehnt' | 'verpasst' | 'besetzt' | 'beendet'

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
  ice?: RTCIceServer[]
}

/** POST "/me/anrufe/{id}/annehmen": who calls, and how to find them. */
export interface AnrufAngenommen {
  ice?: RTCIceServer[]
  video?: boolean
  name?: string
  foto?: string | null
  von?: string
}

/** GET "/me/anrufe/{id}/signale?nach={id}": what the other side has said since. */
export interface Signale {
  /** Nothing need be said while it rings. */
  stand: { status?: Anrufstatus }
  signale: Anrufsignal[]
}

/** GET "/me/anrufe". */
export interface WartendeAnrufe {
  anrufe?: WartenderAnruf[]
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

/** GET "/me/anrufliste". */
export interface Anrufliste {
  anrufe?: Anrufeintrag[]
}

/** A call as the list of calls shows it. */
export interface Anrufeintrag {
  anruf_id: string
  /** The other's, or the group's. */
  name: string
  user_id?: string
  gruppe_id?: string
  foto?: string | null
  match_id?: string
  /** Before their own selfie the member can't call back. */
  erst_selfie?: boolean
  /** The two have parted: neither can call the other. */
  beendet?: boolean
  video: boolean
  verpasst: boolean
  richtung: 'raus' | 'rein'
  zeit: string
  dauer_s?: number
  /** The other, or the group, is one of the member's favourites. */
  favorit: boolean
}

/** GET "/me/gruppenanrufe/{id}": a call of several, as whoever may join it sees it. */
export interface GruppenanrufStand {
  status: 'laeuft' | 'beendet'
  /** "mesh": each device is connected with each other one. In any other the website carries the call. */
  modus: 'mesh' | 'sfu'
  /** The name of the friends' group that is called, where it is one. */
  gruppe?: string
  /** Who calls, unless it is the member. */
  von_name?: string
  /** So many are in it. */
  drin: number
  video: boolean
}

export interface Teilnehmer extends Person {
  status: 'drin' | 'klingelt'
  ich: boolean
  /** Each time that somebody joins they get a new one: signals of earlier times are not for them. */
  kennung?: string
}

/** POST "/me/gruppenanrufe/{id}/beitreten". */
export interface GruppenanrufDrin extends GruppenanrufStand {
  kennung: string
  ice?: RTCIceServer[]
  teilnehmer: Teilnehmer[]
}

/** GET "/me/gruppenanrufe/{id}/signale?nach={id}": who is in the call, and what they have said to the member since. */
export interface Gruppensignale {
  stand: GruppenanrufStand & Pick<GruppenanrufDrin, 'teilnehmer'>
  /** The member's own; another one when they have joined with another device. */
  kennung?: string
  signale: Gruppensignal[]
}

export interface Gruppensignal extends Anrufsignal {
  von: string
  von_kennung: string
}

/** A running call of several that the member could join. */
export interface LaufenderGruppenanruf {
  id: string
  gruppe?: string
  von_name?: string
  video: boolean
  drin: number
  mein_status: 'drin' | 'draussen'
}

/** GET "/me/gratis-chat/gruppen/{id}/anruf". */
export interface GruppeAnrufInfo {
  laeuft?: LaufenderGruppenanruf
}

/** GET "…/einladbar": who can be added to a call. */
export interface Einladbare {
  kontakte?: Person[]
}

/** GET "/me/anrufe-geplant". */
export interface GeplanteAnrufe {
  /** The member can plan calls. */
  an: boolean
  geplant?: GeplanterAnruf[]
}

export interface GeplanterAnruf {
  id: string
  art: 'freund' | 'gruppe'
  /** The friend's, or the group's. */
  name: string
  user_id?: string
  gruppe_id?: string
  foto?: string | null
  start: string
  video: boolean
  von_mir: boolean
  von_name?: string
  notiz?: string
  /** It is time to call. */
  jetzt: boolean
}

/** POST "/me/anrufe-geplant". */
export interface NeuerPlan extends Pick<GeplanterAnruf, 'art' | 'video'> {
  /** The friend's id, or the group's. */
  ziel: string
  /** In ISO 8601. */
  start: string
  notiz: string
}
