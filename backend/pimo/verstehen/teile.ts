type Teil = 'frueh' | 'mittags' | 'nachmittags' | 'abends' | 'nachts'

/** When a part of the day begins, and the first hour that is not meant as it stands on a clock face. */
export const TEILE: Readonly<Record<Teil, { uhr: string; ab: number }>> = {
  frueh: { uhr: '09:00', ab: 0 },
  mittags: { uhr: '12:00', ab: 10 },
  nachmittags: { uhr: '15:00', ab: 12 },
  abends: { uhr: '19:00', ab: 16 },
  nachts: { uhr: '21:00', ab: 20 },
}

/** Any of them, in a pattern. */
export const TEIL = Object.keys(TEILE).join('|')

/** Of several parts of the day the one that is said nearest to this place. */
export function teilBei(sinn: string, stelle: number): Teil | undefined {
  const [naechster] = [...sinn.matchAll(new RegExp(` (${TEIL})(?= |$)`, 'gu'))].sort(
    (a, b) => Math.abs(a.index - stelle) - Math.abs(b.index - stelle),
  )
  return naechster?.[1] as Teil | undefined
}
