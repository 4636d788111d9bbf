import type { Medium } from '@/media/typen'
import type { Verteilt, Weiterleitungsziel } from '../weiterleiten/typen'

/** What another app has shared into this one. */
export interface TeilenInhalt {
  /** Photos and videos, in their order. */
  dateien: { uri: string; name: string; mime: string }[]
  text: string
  /** The title of a shared page. */
  titel: string
  url: string
}

/** GET "/me/teilen/{id}": the same once the back end has it, until it is sent. */
export interface TeilenEntwurf {
  id: string
  text?: string
  dateien?: { nr: number; art: Medium['art']; url: string }[]
  /** `snap` where it can go as one. */
  ziele?: (Weiterleitungsziel & { snap?: boolean })[]
  max?: number
}

/** The reply to POST "/me/teilen/{id}/senden". */
export interface Geteilt extends Verteilt {
  /** It is still there to be sent to the others. */
  abgelegt?: boolean
}
