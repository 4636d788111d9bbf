import type { SkalaKey } from '../../../src/profile/typen'
import { beideDaten, type Mensch } from './mensch'
import { wunschpassung } from './wuensche'

export interface Passung {
  score: number
  komponenten: Record<string, number | null>
}

const prozent = (anteil: number | undefined): number | null =>
  anteil === undefined || Number.isNaN(anteil) ? null : Math.round(100 * anteil)

/** How much of the shorter list is in the other too. */
function gemeinsam(a: readonly string[] = [], b: readonly string[] = []): number | undefined {
  const kurz = Math.min(a.length, b.length)
  return kurz ? a.filter((eines) => b.includes(eines)).length / kurz : undefined
}

const mittel = (werte: readonly number[]): number | undefined =>
  werte.length ? werte.reduce((summe, wert) => summe + wert, 0) / werte.length : undefined

const SKALEN: readonly SkalaKey[] = [
  'introvertiert_extrovertiert',
  'spontan_planend',
  'ruhig_lebhaft',
  'humor',
  'romantik',
  'direkt',
  'naehe',
  'freiraum',
]

function wesen({ angaben: { personality: a } }: Mensch, { angaben: { personality: b } }: Mensch) {
  const abstaende = SKALEN.flatMap((skala) => {
    const [hier, dort] = [a?.[skala], b?.[skala]]
    return hier && dort ? [1 - Math.abs(hier - dort) / 4] : []
  })
  return mittel(abstaende)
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

function tiefe({ angaben: { tiefer: a = {} } }: Mensch, { angaben: { tiefer: b = {} } }: Mensch) {
  const beide = Object.keys(a).filter((frage) => b[frage])
  return mittel(beide.map((frage) => gemeinsam([a[frage]?.w ?? []].flat(), [b[frage]?.w ?? []].flat()) ?? 0))
}

/** How much each part weighs. */
const GEWICHT: Record<string, number> = {
  interessen: 3,
  erlebnis: 2,
  zeit: 1,
  gruppe: 1,
  persoenlichkeit: 2,
  tiefe: 2,
  beziehung: 3,
  partnerwuensche: 3,
}

/** How well two fit. What somebody wishes of a partner counts for those alone who may know that they look for one. */
export function passung(ich: Mensch, wer: Mensch, km: number | null): Passung {
  const daten = beideDaten(ich, wer)
  const wuensche = [
    ich.daten ? wunschpassung(ich, wer, km) : undefined,
    daten ? wunschpassung(wer, ich, km) : undefined,
  ]

  const komponenten = {
    interessen: prozent(gemeinsam(ich.angaben.interests, wer.angaben.interests)),
    erlebnis: prozent(gemeinsam(ich.angaben.erleben, wer.angaben.erleben)),
    zeit: prozent(gemeinsam(ich.angaben.zeiten, wer.angaben.zeiten)),
    gruppe: prozent(gruppe(ich, wer)),
    persoenlichkeit: prozent(wesen(ich, wer)),
    tiefe: prozent(tiefe(ich, wer)),
    beziehung: daten ? prozent(ziel(ich, wer)) : null,
    partnerwuensche: prozent(mittel(wuensche.filter((eine) => typeof eine === 'number'))),
  }
  return { score: gesamt(komponenten), komponenten }
}

/** Of people who tell little nothing is known, and that is the middle. */
function gesamt(komponenten: Passung['komponenten']): number {
  let [summe, gewichte] = [50, 1]
  for (const [name, wert] of Object.entries(komponenten)) {
    if (wert === null) continue
    const gewicht = GEWICHT[name] ?? 1
    summe += gewicht * wert
    gewichte += gewicht
  }
  return Math.round(summe / gewichte)
}
