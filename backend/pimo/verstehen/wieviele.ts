import { PERSONEN_MAX } from '../../../src/shell/grenzen'
import { t } from '../../texte'
import { nachUhr, zahlworte } from './wann'
import { gruppen, mitWem } from './wer'
import { gefunden, liste, neben, treffer, type Wort, woerter } from './woerter'

/** For how many people something is, with the member: "for four" and "with three friends" are four. */
export function wievieleIn(text: string): number | undefined {
  const alle = woerter(text)
  const zahlen = zahlworte()
  const zahl = (wort?: Wort): number =>
    wort ? Number(/^\d+$/.exec(wort.gleich)?.[0] ?? zahlen.indexOf(wort.gleich) + 1) : 0
  const fuer = neben(alle, t('verstehen.fuer', 'für *, wir sind *')).map(([eines, danach]) =>
    istMass(danach) || zahl(danach) ? 0 : zahl(eines),
  )
  const leute = neben(alle, t('verstehen.personen', '* personen, * leute')).map(([eines]) => zahl(eines))
  // In some languages the number stands behind them.
  const mit = neben(alle, mitWem()).map(([eines, anderes]) => {
    const [n, wen] = zahl(eines) ? [zahl(eines), anderes] : [zahl(anderes), eines]
    return n && wen && treffer(wen.gleich, gruppen()) ? n + 1 : 0
  })
  const zuViert = t(
    'verstehen.zu_viert',
    'zu zweit, zu dritt, zu viert, zu fünft, zu sechst, zu siebt, zu acht, zu neunt, zu zehnt',
  )
  const zusammen = gefunden(text, zuViert).map((wort) => liste(zuViert).indexOf(wort) + 2)
  const n = Math.max(...fuer, ...leute, ...mit, ...zusammen, 0)
  return n > 1 && n <= PERSONEN_MAX ? n : undefined
}

/** "For two days" and "for 7 pm" speak of no people. */
const istMass = (wort?: Wort): boolean =>
  wort !== undefined &&
  (nachUhr().includes(wort.gleich) ||
    treffer(wort.gleich, t('verstehen.dauer', 'stund, minut, tag, woche, nächt, monat, franken, chf')) > 0)
