import type { PushDaten } from '@/shell/pushDaten'

/** GET "/me/push/einstellungen". */
export interface PushStand {
  /** What the member wants to hear of; one that the app doesn't know yet has its switch too. */
  kategorien: Record<string, boolean>
  reihenfolge: string[]
  /** "22:00–7:00" */
  ruhezeit: string
  /** How many of the member's devices can be reached. */
  geraete: number
}

/** What a device shows of a notification: exactly this has left the back end. */
export interface Push {
  kennung: string
  titel: string
  text: string
  daten: PushDaten
}

/** GET "/me/push/neue?seit=": for a browser, which no push service reaches. */
export interface PushNeues {
  neue: Push[]
  /** Where the next call goes on. */
  bis: number
}

/** An entry under the bell. */
export interface Benachrichtigung {
  id: string
  /** Such as "erlebnis.anfrage". */
  art: string
  text: string
  wann: string
  gelesen: boolean
  /** A link or path of the website; one that only informs has none. */
  ziel?: string
}

/** What opening an entry has to add. */
export interface Geoeffnet {
  ziel?: string
  hinweis?: string
}
