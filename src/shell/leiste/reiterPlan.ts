/** The tabs in the order in which a bar with room for all of them shows them. */
const DEKLARATION = [
  'entdecken',
  'raeume',
  'plus',
  'matches',
  'statusreiter',
  'anrufen',
  'hilfe',
  'kamerareiter',
  'freundetab',
  'profil',
  'promoterbereich',
] as const

/**
 * Every tab that has a route: the navigator shows none that it isn't told of. As the router sorts their files, the
 * shortest name first: told of them in another order it would begin twice.
 */
export const ALLE_REITER = [...DEKLARATION, 'mehr', 'pimo'].sort(
  (a, b) => a.length - b.length || (a < b ? -1 : 1),
)

/** Which of them stay in a crowded bar, the most needed first. */
const REIHENFOLGE_WICHTIG = [
  'matches',
  'entdecken',
  'plus',
  'statusreiter',
  'raeume',
  'profil',
  'promoterbereich',
] as const

const MAX_REITER = 5

export type Reiter = (typeof DEKLARATION)[number]

interface Lage {
  einfach: boolean
  chatKonto: boolean
  plusAn: boolean
  statusAn: boolean
  promoterAn: boolean
  mehrAn: boolean
}

export interface Plan {
  /** From left to right; the tab "Mehr" follows them when it holds anything. */
  sichtbar: readonly Reiter[]
  mehr: readonly Reiter[]
}

/** The tabs of a member. All others stay reachable by their address. */
export function reiterPlan({ einfach, chatKonto, plusAn, statusAn, promoterAn, mehrAn }: Lage): Plan {
  if (einfach) return { sichtbar: ['matches', 'anrufen', 'hilfe'], mehr: [] }

  const gewollt: Partial<Record<Reiter, boolean>> = {
    entdecken: !chatKonto,
    raeume: !chatKonto,
    plus: !chatKonto && plusAn,
    matches: true,
    statusreiter: statusAn,
    kamerareiter: chatKonto,
    freundetab: chatKonto,
    profil: true,
    promoterbereich: !chatKonto && promoterAn,
  }
  const alle = DEKLARATION.filter((reiter) => gewollt[reiter])
  if (!mehrAn || alle.length <= MAX_REITER) return { sichtbar: alle, mehr: [] }

  const wichtige = REIHENFOLGE_WICHTIG.filter((reiter) => alle.includes(reiter))
  return { sichtbar: wichtige.slice(0, MAX_REITER - 1), mehr: wichtige.slice(MAX_REITER - 1) }
}
