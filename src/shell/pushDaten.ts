/** What travels with a notification; it decides where a tap on it leads. */
export interface PushDaten {
  /** The kind, such as "nachricht" or "anfrage". */
  art: string
  match_id?: string
  /** The chat that a request to write belongs to. */
  chat_id?: string
  /** A topic room's key, or "k_" and the id of a member's own room. */
  raum?: string
  gruppenanruf_id?: string
  anruf_id?: string
  /** Who calls. */
  von?: string
  erlebnis_id?: string
  /** A link or a path of the website. */
  ziel?: string
  benachrichtigung_id?: string
}
