import type { Storysticker, Storytext, Textstatus } from '@/media/kreativ/story/typen'
import type { Overlay, Stickerstueck } from '@/media/overlay/typen'
import type { Person } from '@/shell/typen'

/** Who sees a story. After the colon stands a topic, a group's number or an experience's id. */
export type Publikum =
  | 'meine_raeume'
  | 'freunde'
  | 'matches'
  | 'enge_freunde'
  | 'interessen'
  | `raum:${string}`
  | `gruppe:${string}`
  | `erlebnis:${string}`

/** What lies over a story's picture. Places are fractions of the picture, wherever it is drawn. */
export interface Auflage extends Omit<Overlay, 'texte' | 'sticker'> {
  /** Those with a style are drawn as in chats. */
  texte?: (Storytext & { stil?: string })[]
  sticker?: (Stickerstueck | Storysticker)[]
  beschriftung?: string
  /** A track's id. */
  musik?: string
  /** The story is nothing but this text. */
  textstatus?: Textstatus
}

/** A photo, a film or a text that a member shows for a day. All times are server times. */
export interface Story {
  id: string
  art?: 'foto' | 'video'
  /** Missing or "approved" once it is published, "rejected" when it is refused; anything else while somebody looks at it. */
  status?: string
  /** What the review says. */
  reason?: string
  /** In dots; only their ratio counts. */
  width?: number
  height?: number
  /** Seconds. */
  dauer?: number
  /** The path of a call that gives the film an address of its own. */
  link?: string
  created_at?: string
  expires_at?: string | null
  overlay?: Auflage
  /** Somebody else's: whose, and what the member has done with it. */
  von?: Person
  /** The member comes from where its author doesn't know them by name: an answer would say who they are. */
  anonym?: boolean
  gesehen?: boolean
  meine_reaktion?: string
  meine_stimme?: number
  /** The member's own: whom it is for, and what became of it. */
  sichtbarkeit?: Publikum
  /** What the group is called that it is for. */
  gruppe?: string
  im_album?: boolean
  zuschauer?: number
  /** False while the member's own read receipts are off: nobody is named then. */
  lesebestaetigung?: boolean
  reaktionen?: { emoji: string; n: number }[]
  /** How many have voted for each answer. */
  umfrage?: { stimmen: number[] }
}

/** The reply to POST "/me/stories". */
export interface StoryGeteilt {
  id?: string
  status: string
  reason?: string
}

/** GET "/me/stories/gruppen": what the member can choose among when they say who sees a story. */
export interface Storygruppen {
  gruppen?: { id: string; name: string }[]
  /** Where the member keeps their name to themselves: a story would show it there, so they are asked. */
  anonym?: Publikum[]
}

/** An entry of GET "/stories/ring": somebody with stories that the member may see. */
export interface RingEintrag {
  user_id: string
  name: string
  ungesehen: number
  anzahl: number
  /** The member wants to hear nothing of them: they stand last, to be looked at or heard of again. */
  stumm?: boolean
}

/** What a card shows of somebody's stories: the words of a text, or the picture of this story. */
export type Vorschau = { art: 'text'; text: string; hintergrund?: string } | { art?: undefined; id: string }

/** Somebody with stories, as the status feed has them. */
export interface Statusperson extends RingEintrag {
  foto?: string | null
  neueste: string
  vorschau?: Vorschau
}

/** Who sees a member's stories: all for whom they are, all but some, or of the friends only some. */
export type Statusmodus = 'kontakte' | 'ausser' | 'nur'

/** GET "/me/status/privat"; both lists stay, whichever counts. PUT takes them as ids. */
export interface Statusprivat {
  modus: Statusmodus
  ausser: { user_id: string }[]
  nur: { user_id: string }[]
}

/** GET "/me/aktuelles": whom the member knows, by whether there is something new of them. */
export interface StatusUebersicht {
  stories_an: boolean
  ich: {
    /** So many of the member's own run. */
    anzahl: number
    neueste?: string
    wird_geprueft: boolean
    vorschau?: Vorschau
    foto?: string | null
  }
  neu: Statusperson[]
  angesehen: Statusperson[]
  /** Whom the member has muted, whether they know them or not. */
  stumm: Statusperson[]
  /** All whom the member knows, as the cards above the chats show them. */
  freunde?: Statusperson[]
  privat?: Statusmodus
}

/** One of the member's own stories, in their library. */
export interface Beitrag extends Story {
  /** Whom it is for, in short: "raum", "enge_freunde", "matches", "erlebnis", or all in the member's rooms. */
  sicht_art?: string
  /** The topic of "raum". */
  raum?: string
  /** Until then it stays in the archive. */
  archiv_bis?: string
  ort?: string
  event?: { titel: string }
}

/** An experience of the past to look back on. */
export interface Rueckblick {
  erlebnis_id: string
  tag: string
  titel: string
  /** How many pictures there are of it; the first ones by their ids, in its album and among the member's stories. */
  anzahl: number
  fotos?: string[]
  stories?: string[]
}

/** GET "/me/beitraege". */
export interface Beitraege {
  aktiv?: Beitrag[]
  archiv?: Beitrag[]
  album?: Beitrag[]
  privat?: Beitrag[]
  rueckblick?: Rueckblick[]
}

/** An entry of GET "/me/stories/{id}/zuschauer". */
export interface StoryZuschauer {
  /** None for whoever is anonymous in the room that the story is for. */
  user_id?: string
  name: string
  foto?: string | null
  at: string
  reaktion?: string
}

/** GET "/me/status-musik". */
export interface Musikliste {
  an: boolean
  liste?: { id: string; titel: string }[]
}
