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

/** What came with a notification, each value as a text; the push service may have made numbers of some. */
export function pushDaten(roh: unknown): PushDaten {
  const felder = Object.entries(typeof roh === 'object' && roh ? roh : {})
  const texte = felder.flatMap(([name, wert]) =>
    typeof wert === 'string' || typeof wert === 'number' ? [[name, String(wert)]] : [],
  )
  return { art: '', ...Object.fromEntries(texte) }
}
