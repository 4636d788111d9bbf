import type { StickerBeilage } from '@/chats/typen'

/** GET "/me/chat-sticker". */
export interface ChatStickerKatalog {
  /** Stickers are offered. */
  an: boolean
  sticker: ChatSticker[]
  /** Pictures in every strip. */
  bilder?: number
  /** Milliseconds a picture. */
  ms?: number
  /** The key of the member's avatar picture; empty without one. */
  avatar?: string
  /** The movements offered for the avatar. */
  bewegungen: string[]
}

export interface ChatSticker {
  id: string
  /** The strip of pictures: a full address, or a path of the back end. */
  bild: string
  woerter: string[]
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
