import { name } from '@/shell/optionsname'
import { angabe, t } from '@/shell/texte'
import type { Antwort, Raumantwort } from '../typen'

/** The chosen values, and the person's own words behind them. */
function gesagt({ w = [], t: worte }: { w?: string | string[]; t?: string }, anfang: string): string {
  const werte = [w].flat().map((wert) => t(`${anfang}${wert}`, wert))
  return [werte.join(', '), worte].filter(Boolean).join(' — ')
}

export const raumantwortText = ({ frage, liste = frage, ...antwort }: Raumantwort): string =>
  angabe(`🔒 ${t(`rf.${frage}`, frage)}`, gesagt(antwort, `rfo.${liste}.`))

export const tieferText = ({ id, ...antwort }: Antwort) => ({
  frage: t(`tf.${id}`, id),
  antwort: gesagt(antwort, `tfo.${id}.`),
})

/** Among the interests stand the leisure rooms that the person shows; most of these have a name as rooms alone. */
export function interessenName(eines: string): string {
  const wort = name(eines)
  return wort === eines ? t(`raum.${eines}`, eines) : wort
}
