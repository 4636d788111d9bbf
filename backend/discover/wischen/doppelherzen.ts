import { TAG } from '../../bremsen'
import { nurLesen } from '../../lager/beobachten'
import { tagUm } from '../../tage'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'

const JE_TAG = 3

/** So long a reward can be given away. */
const GUELTIG_TAGE = 7

/** The double hearts that a member may still send today, with those of rewards. */
export function sehrUebrig(zustand: Zustand, ich: string): number {
  const heute = gesendet(zustand, ich)[tagUm()] ?? 0
  return Math.max(0, JE_TAG - heute) + extraHerzen(zustand, ich)
}

/** What is left of rewards: each day's own are given away first, then the oldest. */
export function extraHerzen(zustand: Zustand, ich: string): number {
  const geschenke = (nurLesen(zustand.pimo.serien)[ich]?.geschenke ?? []).map((eines) => ({ ...eines }))
  const gueltig = (tag: string) => geschenke.filter((eines) => eines.tag <= tag && tag < ablauf(eines.tag))
  if (!gueltig(tagUm()).length) return 0

  for (const [tag, n] of Object.entries(gesendet(zustand, ich)).sort()) {
    let mehr = n - JE_TAG
    for (const geschenk of gueltig(tag)) {
      const davon = Math.max(0, Math.min(mehr, geschenk.menge))
      geschenk.menge -= davon
      mehr -= davon
    }
  }
  return gueltig(tagUm()).reduce((summe, { menge }) => summe + menge, 0)
}

function gesendet({ discover }: Zustand, ich: string): Record<string, number> {
  const jeTag: Record<string, number> = {}
  for (const { art, wann } of Object.values(nurLesen(discover.antworten)[ich] ?? {})) {
    if (art === 'sehr' && jetzt() - wann < 3 * GUELTIG_TAGE * TAG) {
      const tag = tagUm(wann)
      jeTag[tag] = (jeTag[tag] ?? 0) + 1
    }
  }
  return jeTag
}

/** The first day on which it counts no more. */
const ablauf = (tag: string): string => tagUm(Date.parse(`${tag}T12:00:00Z`) + GUELTIG_TAGE * TAG)
