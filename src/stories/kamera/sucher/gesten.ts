export type Wisch = 'rechts' | 'links' | 'oben'

/** So far a finger goes for it to count, and so much further along than across. */
const WEIT = 70
const GERADE = 1.3

/** Where a finger has swept; nothing for what goes neither way. */
export function wischVon(dx: number, dy: number): Wisch | undefined {
  'worklet'
  const [quer, laengs] = [Math.abs(dx), Math.abs(dy)]
  if (quer > WEIT && quer > GERADE * laengs) return dx > 0 ? 'rechts' : 'links'
  return dy < -WEIT && laengs > GERADE * quer ? 'oben' : undefined
}

/** The lengths that a film may be limited to. */
export const laengen = (max: number): number[] => {
  const passende = [10, 30, 60].filter((sekunden) => sekunden <= max)
  return passende.length > 1 ? passende : []
}

/** The one after this, and none after the last. */
export const naechste = (alle: readonly number[], jetzt: number): number => alle[alle.indexOf(jetzt) + 1] ?? 0
