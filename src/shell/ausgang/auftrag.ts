import type { Datei } from '@/platform/datei/dateiTeil'

/** A call that changes something on the back end. */
export interface Ruf {
  weg: string
  /** POST without one. */
  method?: string
  felder?: Record<string, unknown>
  /** Goes along in the part `datei` of a form, whose other parts are the fields. */
  datei?: Datei
}

/** Where something shows once the back end has it. */
export interface Fundort {
  /** The path of a list. */
  weg: string
  /** The field of its reply with the records; without one the reply is the list. */
  liste?: string
  /** What tells its record there. */
  wie: object
  /** Those that were like it before it left; looked up where nobody knows them. */
  frueher?: readonly Satz['id'][]
}

/** A record of the back end. */
export interface Satz {
  id: number | string
}

/** Something that a member sends, and that must arrive: once, and in its order. */
export interface Auftrag<Bild = unknown> {
  /** Each try bears this name, so that it counts once. */
  id: string
  /** What goes the same way leaves one after the other, such as all that is for one chat. */
  reihe: string
  ruf: Ruf
  /** What shows of it until the back end has it. */
  bild: Bild
  /** Where to look whether it has arrived. Without one only the member can tell. */
  fundort?: Fundort
  /** It may arrive more than once, as nothing more comes of that. */
  beliebigOft?: true
  /** The member has to see the reply: it stays on the device until `gezeigt`. */
  mitAntwort?: boolean
  /** So does its file: by `nochmal` it goes again, where the reply asks for that. */
  mitDatei?: boolean
}

/** As the device keeps it. */
export interface Eintrag<Bild = unknown> extends Auftrag<Bild> {
  am: number
  /** Why the back end has refused it: it waits for the member. */
  fehler?: string
  /** It may have arrived: a try had no end that we know, and the back end does not know it by its name. */
  fraglich?: boolean
  /** The back end has it. It still stands in for what a screen has not loaded yet, or for its reply. */
  angekommen?: boolean
  /** The reply that the member has not seen. */
  antwort?: unknown
}

/** As it stands at this moment. */
export interface Wartend<Bild = unknown> extends Eintrag<Bild> {
  /** So many tries have failed on their way. */
  versuche?: number
  /** What the back end said to the last of them. */
  grund?: string
  laeuft?: boolean
  /** How much of it has left, from 0 to 1. */
  anteil?: number
}

/** What one try at an entry goes by. */
export interface Versuch {
  /** Of the account that the entry belongs to. */
  token: string
  /** Hears how much has left, from 0 to 1. */
  fortschritt: (anteil: number) => void
  /** Ends the try, whoever calls it. */
  abbruch: AbortController
}
