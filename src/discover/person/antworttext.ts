import { name } from '@/shell/optionsname'
import { angabe, t } from '@/shell/texte'
import type { Antwort, Raumantwort } from '../typen'

/** The chosen values, and the person's own words behind them. */
function gesagt(
  { w = [], t: worte }: { w?: string | string[]; t?: string },
  wertText: (wert: string) => string,
): string {
  const werte = [w].flat().map(wertText)
  return [werte.join(', '), worte].filter(Boolean).join(' — ')
}

export const raumantwortText = ({ frage, liste = frage, ...antwort }: Raumantwort): string =>
  angabe(
    `🔒 ${t(`rf.${frage}`, frage)}`,
    gesagt(antwort, (wert) => t(`rfo.${liste}.${wert}`, wert)),
  )

export const tieferText = ({ id, ...antwort }: Antwort) => ({
  frage: t(`tf.${id}`, id),
  antwort: gesagt(antwort, (wert) => t(`tfo.${id}.${wert}`, wert)),
})

/** Among the interests stand the leisure rooms that the person shows; most of these have a name as rooms alone. */
export function interessenName(eines: string): string {
  const wort = name(eines)
  return wort === eines ? t(`raum.${eines}`, eines) : wort
}
