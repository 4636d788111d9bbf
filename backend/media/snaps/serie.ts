import type { Serie } from '../../../src/chats/typen'

/** What two members' snaps to each other come to; days are numbers that rise by one. */
export interface Serienstand {
  von: string
  an: string
  /** The run of days before `tag` on which both sent one, and its last day. */
  tage: number
  letzter: number
  /** The latest day with a snap, and how many each has sent on it. */
  tag: number
  je: Record<string, number>
  /** When a broken run was last taken up again. */
  gerettet?: number
}

type Stand = Readonly<Omit<Serienstand, 'von' | 'an'>>

/** One day of both is no run yet. */
const AB = 2
/** A run that was worth something can be saved on the day after the one that was missed, and not every week. */
const RETTBAR_AB = 3
const RETTEN_ALLE_TAGE = 30

const beide = ({ je }: Pick<Stand, 'je'>): boolean => Object.values(je).filter((n) => n > 0).length > 1

/** The run up to the day before this one. */
function bisher(stand: Stand, heute: number): Pick<Stand, 'tage' | 'letzter'> {
  const { tage, letzter, tag } = stand
  if (tag === heute || !beide(stand)) return { tage, letzter }
  return { tage: letzter === tag - 1 ? tage + 1 : 1, letzter: tag }
}

/** The run as both see it on this day. */
export function serieAm(stand: Stand, heute: number): Serie {
  const { tage, letzter } = bisher(stand, heute)
  const offen = letzter === heute - 1 ? tage : 0
  const schon = stand.tag === heute && beide(stand)
  const n = offen + Number(schon)
  const rettbar =
    letzter === heute - 2 &&
    tage >= RETTBAR_AB &&
    heute - (stand.gerettet ?? Number.NEGATIVE_INFINITY) >= RETTEN_ALLE_TAGE
  return {
    n: n >= AB ? n : 0,
    ...(n >= AB && !schon && { sanduhr: true }),
    ...(rettbar && { rettbar, rettbar_n: tage }),
  }
}

/** The same after a snap of this member's, or after one of this day has gone again. */
export function gezaehlt<S extends Stand>(stand: S, wer: string, heute: number, um: 1 | -1): S {
  const je = stand.tag === heute ? stand.je : {}
  return {
    ...stand,
    ...bisher(stand, heute),
    tag: heute,
    je: { ...je, [wer]: Math.max(0, (je[wer] ?? 0) + um) },
  }
}

/** The missed day is forgiven, though it does not count. */
export function gerettet<S extends Stand>(stand: S, heute: number): S {
  const je = stand.tag === heute ? stand.je : {}
  return { ...stand, ...bisher(stand, heute), letzter: heute - 1, tag: heute, je, gerettet: heute }
}
