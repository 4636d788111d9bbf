import { beideDaten, type Mensch } from './mensch'
import { wunschpassung } from './wuensche'

const prozent = (anteil: number | undefined): number | undefined =>
  anteil === undefined || Number.isNaN(anteil) ? undefined : Math.round(100 * anteil)

/** How much of the shorter list is in the other too. */
function gemeinsam(a: readonly string[] = [], b: readonly string[] = []): number | undefined {
  const kurz = Math.min(a.length, b.length)
  let gleiche = 0
  for (const eines of a) if (b.includes(eines)) gleiche++
  return kurz ? gleiche / kurz : undefined
}

const beide =
  (feld: 'interests' | 'erleben' | 'zeiten'): Naehe =>
  (ich, wer) =>
    gemeinsam(ich.angaben[feld], wer.angaben[feld])

function wesen({ wesen: a }: Mensch, { wesen: b }: Mensch) {
  let [summe, anzahl] = [0, 0]
  for (let i = 0; i < a.length; i++) {
    const [hier, dort] = [a[i], b[i]]
    if (!hier || !dort) continue
    summe += 1 - Math.abs(hier - dort) / 4
    anzahl++
  }
  return anzahl ? summe / anzahl : undefined
}

function gruppe({ angaben: { gruppengroesse: a } }: Mensch, { angaben: { gruppengroesse: b } }: Mensch) {
  if (!a || !b) return undefined
  return a === b || [a, b].some((eine) => eine === 'egal' || eine === 'beides') ? 1 : 0.3
}

/** Goals that lead the same way. */
const FEST = ['feste_beziehung', 'langfristig', 'ehe']

function ziel({ angaben: { goal: a } }: Mensch, { angaben: { goal: b } }: Mensch) {
  if (!a || !b) return undefined
  if (a === b) return 1
  if (FEST.includes(a) && FEST.includes(b)) return 0.9
  return [a, b].some((eines) => eines === 'offen' || eines === 'kennenlernen') ? 0.6 : 0.2
}

const liste = (w: string | readonly string[] = []) => (typeof w === 'string' ? [w] : w)

function tiefe({ angaben: { tiefer: a = {} } }: Mensch, { angaben: { tiefer: b = {} } }: Mensch) {
  let [summe, anzahl] = [0, 0]
  for (const [frage, { w }] of Object.entries(a)) {
    const seine = b[frage]
    if (!seine) continue
    summe += gemeinsam(liste(w), liste(seine.w)) ?? 0
    anzahl++
  }
  return anzahl ? summe / anzahl : undefined
}

/** How well two fit in one respect, from 0 to 1; undefined where nothing can be compared. */
type Naehe = (ich: Mensch, wer: Mensch, km: number | null) => number | undefined

/** What somebody wishes of a partner counts for those alone who may know that they look for one. */
function partnerwuensche(ich: Mensch, wer: Mensch, km: number | null): number | undefined {
  const meine = ich.daten ? wunschpassung(ich, wer, km) : undefined
  const seine = beideDaten(ich, wer) ? wunschpassung(wer, ich, km) : undefined
  return meine === undefined || seine === undefined ? (meine ?? seine) : (meine + seine) / 2
}

/** The parts of it, and how much each weighs. */
const TEILE: readonly { teil: string; gewicht: number; naehe: Naehe }[] = [
  { teil: 'interessen', gewicht: 3, naehe: beide('interests') },
  { teil: 'erlebnis', gewicht: 2, naehe: beide('erleben') },
  { teil: 'zeit', gewicht: 1, naehe: beide('zeiten') },
  { teil: 'gruppe', gewicht: 1, naehe: gruppe },
  { teil: 'persoenlichkeit', gewicht: 2, naehe: wesen },
  { teil: 'tiefe', gewicht: 2, naehe: tiefe },
  { teil: 'beziehung', gewicht: 3, naehe: (ich, wer) => (beideDaten(ich, wer) ? ziel(ich, wer) : undefined) },
  { teil: 'partnerwuensche', gewicht: 3, naehe: partnerwuensche },
]

/** How well two fit in each respect, in percent. */
export const komponenten = (ich: Mensch, wer: Mensch, km: number | null): Record<string, number | null> =>
  Object.fromEntries(TEILE.map(({ teil, naehe }) => [teil, prozent(naehe(ich, wer, km)) ?? null]))

/** The same in all. Of people who tell little nothing is known, and that is the middle. */
export function passung(ich: Mensch, wer: Mensch, km: number | null): number {
  let [summe, gewichte] = [50, 1]
  for (const { gewicht, naehe } of TEILE) {
    const wert = prozent(naehe(ich, wer, km))
    if (wert === undefined) continue
    summe += gewicht * wert
    gewichte += gewicht
  }
  return Math.round(summe / gewichte)
}
