import type { Avatarteil, Stil } from '@/texts/kennungen/avatar'

/** GET "/me/avatar", and the answer to whatever changes it. */
export interface AvatarStand {
  hat_foto: boolean
  einwilligung: boolean
  /** What friends see on the map. */
  aktiv?: { id: string } | null
  /** Made, and not taken over yet. */
  vorschau?: { id: string } | null
  stile: { id: Stil }[]
  optionen: Partial<Record<Avatarteil, { id: string }[]>>
  /** The steps of the current figure; `aenderung` is "frisur:kurz", and missing for the first. */
  verlauf?: { id: string; status: 'vorschau' | 'alt'; aenderung?: string }[]
  /** More figures of the member's, to be put on the map again. */
  gespeichert?: string[]
  kontingent?: { avatar_aenderungen?: { zeitraum: 'tag' | 'woche'; von: number; genutzt: number } }
}
