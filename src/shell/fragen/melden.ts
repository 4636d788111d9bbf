import { t } from '../texte'
import type { Meldegrund } from './meldegruende'

export interface Meldung {
  titel: string
  /** A picture is reported. */
  bild?: boolean
  /** What becomes of it, where that is not as always. */
  unter?: string
  /** What is asked instead of the reason. */
  optionen?: readonly (readonly [wert: string, label: string])[]
  antworten: (wert: string | null) => void
}

let host: ((meldung: Meldung) => void) | undefined

/** Called by the one sheet that asks; the returned function takes it back. */
export function meldenHost(neuer: (meldung: Meldung) => void) {
  host = neuer
  return () => {
    if (host === neuer) host = undefined
  }
}

const fragen = (was: Omit<Meldung, 'antworten'>): Promise<string | null> =>
  new Promise((antworten) => (host ? host({ ...was, antworten }) : antworten(null)))

/** Asks the member why they report somebody, or a picture of theirs; null when they let it be. */
export const meldenWaehlen = (titel: string, bild = false, unter?: string): Promise<Meldegrund | null> =>
  fragen({ titel, bild, unter }) as Promise<Meldegrund | null>

/** Asks for one of many; null when they let it be. */
export const auswaehlen = <W extends string>(
  titel: string,
  optionen: readonly (readonly [wert: W, label: string])[],
): Promise<W | null> => fragen({ titel, optionen }) as Promise<W | null>

/** Asks which of somebody's pictures is meant; answers with its place, from "0" on. */
export const fotoWaehlen = (n: number): Promise<string | null> =>
  auswaehlen(
    t('intimbild.welches_bild', 'Welches Bild?'),
    Array.from({ length: n }, (_, i) => [String(i), t('intimbild.bild_n', 'Bild {n}', { n: i + 1 })]),
  )

/** What the member hears once it is reported. */
export const meldedank = (): string =>
  t('app.gemeldet', 'Danke — ein Mensch schaut es innerhalb von 24 Stunden an.')
