import type { Overlay } from './overlay/typen'

/** A photo, a video or a voice message. A change comes as a whole new record. */
export interface Medium {
  id: string
  /** Its path on the back end; of one that is on its way the device's own address. */
  url: string
  art: 'foto' | 'video' | 'sprache'
  /** In dots; only their ratio counts. */
  width?: number
  height?: number
  /** Seconds. */
  dauer?: number
  /** A video that moves by itself, without sound. */
  live?: boolean
  /** It comes from the camera, and goes once it was seen. */
  snap?: boolean
  /** So long a snap shows, 0 until it is closed; a video runs for its length. */
  sekunden?: number
  /** How far the member's own snap has come. */
  zustand?: Snapzustand
  /** An opened snap can be seen once more. */
  nochmal?: boolean
  /** The member has reported the snap. */
  gemeldet?: boolean
  /** The member can still take their snap back. */
  loeschbar?: boolean
  /** Opens once. */
  einmal?: boolean
  /** The member may see the picture now. */
  sichtbar?: boolean
  /** Blurred until the member reveals it; "nackt" when it may show naked skin, else it is from a stranger. */
  unscharf?: boolean
  unscharf_grund?: string
  abgelaufen?: boolean
  entfernt?: boolean
  von_mir?: boolean
  /** What opens once has been opened. */
  geoeffnet?: boolean
  /** "approved" or "rejected"; anything else while somebody looks at it. */
  status?: string
  /** What the review says. */
  reason?: string
  /** Whoever got it has taken a screenshot. */
  screenshot?: boolean
  /** The member may save it. */
  speichern?: boolean
  overlay?: Overlay
  /** What its sender wrote to a picture that opens once. */
  worte?: string
  /** It goes soon, on the day "YYYY-MM-DD". */
  bald_weg?: boolean
  weg_am?: string
  /** What was sent together bears the same id. */
  album?: string
  /** What a voice message says, once the member has asked for it. */
  abschrift?: Abschrift
}

/** The same as the back end sends it: all of it may be missing. */
export type Mediumsatz = Partial<Medium>

export type Snapzustand = 'pruefung' | 'abgelehnt' | 'geloescht' | 'gesendet' | 'zugestellt' | 'geoeffnet'

/** The snap that a row of the inbox tells of. */
export interface SnapKurz {
  art: Medium['art']
  von_mir: boolean
  /** Of a received one "neu" until it is opened. */
  zustand: Snapzustand | 'neu'
  screenshot?: boolean
}

export interface Abschrift {
  text: string
  /** The same in a few words, where it is long. */
  kurz?: string
}

/** The reply to POST a chat's path + "/medium". */
export interface MediumGesendet {
  medium: Medium
}

export interface Reaktion {
  /** An emoji, or the id of one of Pimo's pictures ("pimo_…"). */
  emoji: string
  n: number
  meine: boolean
}

/** An animated sticker, as sent with a message. */
export interface StickerBeilage {
  art: 'sticker'
  id?: string
  /** The strip of pictures, or the path of the sender's avatar. */
  bild: string
  bilder?: number
  ms?: number
  avatar?: boolean
  bewegung?: string
  /** No longer available. */
  weg?: boolean
}

/** GET "/me/chat-sticker". */
export interface ChatStickerKatalog {
  /** Stickers are offered. */
  an?: boolean
  sticker?: ChatSticker[]
  /** Pictures in every strip. */
  bilder?: number
  /** Milliseconds a picture. */
  ms?: number
  /** The key of the member's avatar picture; empty without one. */
  avatar?: string
  /** The movements offered for the avatar. */
  bewegungen?: string[]
}

export interface ChatSticker {
  id: string
  /** The strip of pictures: a full address, or a path of the back end. */
  bild: string
  woerter?: string[]
}

/** What a chat's "/beilage" takes for a sticker. */
export interface StickerAuswahl {
  art: StickerBeilage['art']
  /** A sticker's id, or "avatar". */
  sticker: string
  bewegung?: string
}

/** The caller's voice recorder. */
export interface Mikro {
  laeuft: boolean
  sekunden: number
  starten: () => void
  stoppen: (senden: boolean) => void
}
