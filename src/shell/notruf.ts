import type { KRISENLINIEN } from '../texts/kennungen/raumschutz'

export interface Krisennummer {
  /** The texts name it, as "rs.krise_" and this. */
  art: (typeof KRISENLINIEN)[number]
  nummer: string
}

/** Where somebody gets help at once. */
export const KRISEN_NUMMERN: readonly Krisennummer[] = [
  { art: 'ambulanz', nummer: '144' },
  { art: 'dargebotene_hand', nummer: '143' },
  { art: 'jugend', nummer: '147' },
]
