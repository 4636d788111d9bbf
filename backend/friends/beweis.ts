import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto'
import { Abweisung } from '../Abweisung'
import { text, zahl } from '../lesen'
import { t } from '../texte'
import { jetzt } from '../uhr'

const GUELTIG_MS = 60 * 60_000

/** New with each start: a search is soon done again. */
const SCHLUESSEL = randomBytes(32)

const siegel = (von: string, an: string, bis: number): string =>
  createHmac('sha256', SCHLUESSEL)
    .update(JSON.stringify([von, an, bis]))
    .digest('base64url')

/** Says that a search of this member found that one. Nobody keeps what was searched for. */
export function beweisen(von: string, an: string) {
  const bis = jetzt() + GUELTIG_MS
  return { an, bis, siegel: siegel(von, an, bis) }
}

/** Whom the proof names, where it is this member's. */
export function beweisPruefen(
  von: string,
  beweis: Partial<Record<keyof ReturnType<typeof beweisen>, unknown>>,
): string {
  const [an, bis] = [text(beweis.an), zahl(beweis.bis)]
  const soll = Buffer.from(siegel(von, an, bis))
  const ist = Buffer.from(text(beweis.siegel))
  if (bis < jetzt() || ist.length !== soll.length || !timingSafeEqual(ist, soll)) {
    throw new Abweisung(
      403,
      t('abw.suche_alt', 'Diese Suche ist schon eine Weile her. Bitte suche noch einmal.'),
    )
  }
  return an
}
