/** Whom the guide leads: who wants to meet people, who recommends the app as well, or does only that. */
export const FLUESSE = ['kunde', 'beides', 'promoter'] as const

export type Fluss = (typeof FLUESSE)[number]

export interface WiboSchritt {
  id: string
  /** As it counts for the member. */
  nr: number
  text: string
  hilfe: string
  /** The `WiboZiel` that it is about. */
  app_ziel?: string
  /** The page of the website on which it is done; "*" for none. */
  seite: string
  /** Where Pimo says it in a short film. */
  clip?: string
}

/** GET "/wibo/stand", and "/wibo/start" for who has no account yet. */
export interface WiboStand {
  an: boolean
  /** Empty for an account that nobody guides. */
  fluss: Fluss | ''
  fertig: boolean
  /** The member has switched the figure off. */
  mini_aus: boolean
  label: string
  portrait: string
  /** The account. */
  nutzer?: string
  /** Where the guide stands; none at its beginning. */
  schritt: string
  /** Pimo is small, and silent. */
  ausgeblendet: boolean
  schritte: WiboSchritt[]
}

/** POST "/wibo/stand": what has changed. */
export interface WiboWeiter {
  fluss?: Fluss
  schritt?: string | null
  ausgeblendet?: boolean
  fertig?: boolean
}

/** GET "/wibo/mini". */
export interface WiboMini {
  /** The account has a guide, and keeps the switch. */
  an: boolean
  aus: boolean
}
