import { tagUm, tagVor } from '../../tage'
import type { Zustand } from '../../zustand'
import type { Serie } from '../typen'

/** So many days in a row bring a reward, and the next ones another. */
export const SERIE_TAGE = 5

/** Double hearts of a reward. */
export const SERIE_LOHN = 3

export const KEINE_SERIE: Serie = { tage: 0, tag: '', geschenke: [], neu: 0 }

/** The member uses the app today. */
export function vorbeigekommen({ pimo }: Zustand, wer: string): Serie {
  pimo.serien[wer] ??= structuredClone(KEINE_SERIE)
  const serie = pimo.serien[wer]
  const heute = tagUm()
  if (serie.tag === heute) return serie
  serie.tage = serie.tag === tagVor(heute) ? serie.tage + 1 : 1
  serie.tag = heute
  if (serie.tage % SERIE_TAGE === 0) {
    serie.geschenke = [...serie.geschenke, { tag: heute, menge: SERIE_LOHN }].slice(-3)
    serie.neu = SERIE_LOHN
  }
  return serie
}
