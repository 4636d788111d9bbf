import type { KRISENLINIEN } from '../texts/kennungen/raumschutz'

export interface Krisennummer {
  /** The texts name it, as "rs.krise_" and this. */
  art: (typeof KRISENLINIEN)[number]
  nummer: string
}

const SCHWEIZ: readonly Krisennummer[] = [
  { art: 'polizei', nummer: '117' },
  { art: 'ambulanz', nummer: '144' },
  { art: 'dargebotene_hand', nummer: '143' },
  { art: 'jugend', nummer: '147' },
]

/** Where somebody gets help at once, by country. */
const KRISEN_NUMMERN: Readonly<Record<string, readonly Krisennummer[]>> = {
  CH: SCHWEIZ,
  LI: SCHWEIZ,
  DE: [
    { art: 'polizei', nummer: '110' },
    { art: 'notruf', nummer: '112' },
    { art: 'telefonseelsorge', nummer: '0800 111 0 111' },
    { art: 'jugend', nummer: '116 111' },
  ],
  AT: [
    { art: 'polizei', nummer: '133' },
    { art: 'ambulanz', nummer: '144' },
    { art: 'telefonseelsorge', nummer: '142' },
    { art: 'jugend', nummer: '147' },
  ],
}

/** Mobile phones reach help by it nearly everywhere. */
const UEBERALL: readonly Krisennummer[] = [{ art: 'notruf', nummer: '112' }]

export const notrufe = (land: string): readonly Krisennummer[] => KRISEN_NUMMERN[land] ?? UEBERALL

const alle = [...Object.values(KRISEN_NUMMERN), UEBERALL].flat().map(({ nummer }) => nummer)

/** Finds them at the end of a line, and where one names several. */
export const NOTRUF = new RegExp(`(?<= )(${[...new Set(alle)].join('|')})(?=\\.?$| ·)`, 'm')

/** What Pimo answers, and the line below it that names help by the way. */
export function ohneWink(text: string): [antwort: string, wink: string] {
  const ab = text.lastIndexOf('\n\n')
  const wink = text.slice(ab + 2)
  return ab > 0 && !wink.includes('\n') && NOTRUF.test(wink) ? [text.slice(0, ab), wink] : [text, '']
}

/** For a crisis of one's own: no police. */
export const krisennummern = (land: string): readonly Krisennummer[] =>
  notrufe(land).filter(({ art }) => art !== 'polizei')
