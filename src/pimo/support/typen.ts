import type { Href } from 'expo-router'

/** An address of the app itself, as its router reads it. */
export type Adresse = Extract<Href, string>

/** GET "/me/support". */
export interface Supportverlauf {
  verlauf: Supporteintrag[]
  /** The member lets an AI read their account. */
  einwilligung_ki: boolean
}

export interface Supporteintrag {
  rolle: 'du' | 'pimo'
  text: string
  /** What the member may have done about it; empty when nothing. */
  aktion?: string
  zeige?: { app: { ziel: Adresse } }
  thema?: string
  /** The question that it answers. */
  frage?: string
  /** The plan that the question became. */
  plan?: string
  /** The member has said that it didn't help. */
  gemeldet?: boolean
}

/** Reply of POST "/me/support". */
export interface Supportantwort {
  antwort: string
  aktion?: string
  mensch?: boolean
  zeige?: { app: { ziel: Adresse } }
  thema?: string
  plan?: { plan_id: string }
}

/** Reply of POST "/me/support/aktion". */
export interface Supportaktion {
  text?: string
  app_weiter?: Adresse
}
