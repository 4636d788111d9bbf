import type { WettbewerbStand } from '../../../src/promoter/bereich/typen'
import { nurLesen } from '../../lager/beobachten'
import { tagBeginn, tagUm, tagVor } from '../../tage'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import { geworben } from '../geworben'
import { nurPromoter } from '../rolle/nurPromoter'
import { istPromoter } from '../rolle/stand'

/** Each month has its contest. Late in the month one enrols for the next. */
const EINSCHREIBEN_BIS = 23
const PUNKTE = { kunde: 10, promoter: 30, zahlend: 50 }
const PUNKTE_JE_EURO = 10

export interface Runde {
  /** "2026-11". */
  monat: string
  ab: string
  einschreiben_bis: string
}

function monatNach(monat: string): string {
  const [jahr = 0, nummer = 0] = monat.split('-').map(Number)
  return nummer === 12 ? `${jahr + 1}-01` : `${jahr}-${String(nummer + 1).padStart(2, '0')}`
}

const runde = (monat: string): Runde => ({
  monat,
  ab: `${monat}-01`,
  einschreiben_bis: `${monat}-${EINSCHREIBEN_BIS}`,
})

/** The contest that matters to this promoter: the running one while they are in it or still can be. */
export function meineRunde(zustand: Zustand, wer: string): Runde {
  const heute = tagUm()
  const laufende = runde(heute.slice(0, 7))
  const offen = heute <= laufende.einschreiben_bis || istDabei(zustand, wer, laufende)
  return offen ? laufende : runde(monatNach(laufende.monat))
}

/** Last month's, for who took part: its points are worth money. */
export function letzteRunde(zustand: Zustand, wer: string): Runde | undefined {
  const letzte = runde(tagVor(`${tagUm().slice(0, 7)}-01`).slice(0, 7))
  return istDabei(zustand, wer, letzte) ? letzte : undefined
}

const istDabei = ({ promoter }: Zustand, wer: string, { monat }: Runde): boolean =>
  nurLesen(promoter.wettbewerb)[monat]?.leute[wer] !== undefined

/** What the promoter's people bring in a month: real sign-ups, and payments. */
function punkte(zustand: Zustand, wer: string, { monat, ab }: Runde): number {
  const zeit = { von: tagBeginn(ab), bis: tagBeginn(`${monatNach(monat)}-01`) }
  const { alle, promoter, zahlend } = geworben(zustand, wer, zeit)
  return (
    PUNKTE.kunde * (alle.length - promoter.length) +
    PUNKTE.promoter * promoter.length +
    PUNKTE.zahlend * zahlend.length
  )
}

/** What somebody has in such a contest, and what it is worth. */
export function standIn(zustand: Zustand, wer: string, welche: Runde): { n: number; euro: number } {
  const n = punkte(zustand, wer, welche)
  return { n, euro: n / PUNKTE_JE_EURO }
}

export function wettbewerbStand(zustand: Zustand, wer: string): WettbewerbStand {
  const meine = meineRunde(zustand, wer)
  const { ab, einschreiben_bis } = meine
  const { n, euro } = standIn(zustand, wer, meine)
  return {
    dabei: istDabei(zustand, wer, meine),
    stand: { gesamt: n, euro },
    ab,
    einschreiben_bis,
  }
}

export function einschreiben(zustand: Zustand, wer: string): void {
  nurPromoter(zustand, wer)
  const { monat } = meineRunde(zustand, wer)
  const { wettbewerb } = zustand.promoter
  wettbewerb[monat] ??= { leute: {} }
  wettbewerb[monat].leute[wer] ??= jetzt()
}

/** Who has most comes first; whose contract has ended, or who is barred, is out of it. */
export function rangliste(zustand: Zustand, meine: Runde): { wer: string; gesamt: number }[] {
  const leute = nurLesen(zustand.promoter.wettbewerb)[meine.monat]?.leute ?? {}
  return Object.keys(leute)
    .filter((wer) => istPromoter(zustand, wer))
    .map((wer) => ({ wer, gesamt: punkte(zustand, wer, meine) }))
    .sort((a, b) => b.gesamt - a.gesamt)
}
