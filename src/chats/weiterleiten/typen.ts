/** A chat to which something can be passed on. */
export interface Weiterleitungsziel {
  art: 'direkt' | 'gruppe'
  id: string
  name?: string
}

/** GET "/me/weiterleiten/ziele?nachricht=" */
export interface Weiterleitungsziele {
  ziele?: Weiterleitungsziel[]
  /** So many at once. */
  max?: number
  /** So many more within this hour. */
  rest_stunde?: number
}

/** How it went with each target. */
export interface Verteilt {
  ok?: number
  fehler?: number
  ergebnisse?: (Pick<Weiterleitungsziel, 'art' | 'id'> & {
    ok?: boolean
    /** Why not. */
    grund?: string
  })[]
  /** The same of the member's own story, where it was to show there too. */
  story?: { ok?: boolean; fehler?: string[] }
  rest_stunde?: number
}
