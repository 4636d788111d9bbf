import type { PushDaten } from '@/shell/push/pushDaten'
import type { Link } from '@/shell/wege/zielInApp'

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
  /** The kind whose buttons it has. */
  knoepfe?: string
}

/** What the push service carries to a phone, which draws it by itself. */
export interface Handypush extends Push {
  kanal: string
  /** It takes the place of one that the phone still shows, without a sound. */
  leise?: boolean
}

/** The phone no longer shows these. */
export interface Pushruecknahme {
  weg: string[]
  /** The call of two that rings no more. */
  anruf_id?: string
}

/** GET "/me/push/neue?seit=": for a browser, which no push service reaches. */
export interface PushNeues {
  neue: Push[]
  /** Those of calls of several that still ring: all others are over. */
  klingeln: string[]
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
  /** One that only informs has none. */
  ziel?: Link
}

/** What opening an entry has to add. */
export interface Geoeffnet {
  ziel?: Link
  hinweis?: string
}

interface Tat {
  url: string
  daten?: object
}

/** What the service has to tell a member; GET "/me/hinweise" brings those still to be shown. */
export interface ServerHinweis {
  id: string
  /** An important one is confirmed with a tick. */
  art: 'wichtig' | 'info'
  titel: string
  text: string
  /** Must be read, and comes back until it is. */
  pflicht?: boolean
  /** Also shown above the chats. */
  anstoss?: boolean
  /** About a new feature. */
  neuheit?: boolean
  bild_url?: string
  knopf?: string
  gelesen_knopf?: string
  /** A link of the website or a route of the app. */
  ziel?: string
  fuss?: string
  /** Terms to accept, such as "agb:v2". */
  annahme?: string
  zeige?: { app?: { ziel: string } }
  aktion?: Tat
  zweit?: { knopf: string; aktion?: Tat; app_ziel?: string; ziel?: string }
  /** What a feature's later link says. */
  spaeter?: string
  auswahl?: Raumwahl
}

/** A choice of rooms to join. */
export interface Raumwahl {
  optionen: readonly { raum: string; text: string; aktiv?: boolean }[]
  url: string
  fragen?: string
  /** With the place "{raum}". */
  app_fragen_ziel?: string
  fertig?: string
  nein?: string
  spaeter_url?: string
  spaeter?: string
  pimo?: string
}
