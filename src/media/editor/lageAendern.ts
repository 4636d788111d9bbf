/** Where a piece lies on the picture, how large it is and how far turned. */
export interface Lage {
  x: number
  y: number
  groesse: number
  drehung: number
}

export function klemmen(wert: number, min: number, max: number): number {
  'worklet'
  return Math.min(max, Math.max(min, wert))
}

/** A point on the picture after a drag of so many pixels; so near to the edge it may come. */
export function verschoben(
  von: Pick<Lage, 'x' | 'y'>,
  dx: number,
  dy: number,
  box: { w: number; h: number },
  rand: number,
) {
  'worklet'
  return {
    x: klemmen(von.x + dx / box.w, rand, 1 - rand),
    y: klemmen(von.y + dy / box.h, rand, 1 - rand),
  }
}

/** A turn as the record has it: from -180 up to, but not, 180. */
export function gewendet(grad: number): number {
  'worklet'
  const rund = ((((grad + 180) % 360) + 360) % 360) - 180
  return Math.round(rund * 10) / 10
}

/** The piece after its grip has gone from one place to another, both seen from the piece's middle. */
export function amGriff(lage: Lage, von: readonly [number, number], nach: readonly [number, number]): Lage {
  'worklet'
  const faktor = Math.hypot(nach[0], nach[1]) / Math.max(1, Math.hypot(von[0], von[1]))
  const grad = ((Math.atan2(nach[1], nach[0]) - Math.atan2(von[1], von[0])) * 180) / Math.PI
  return {
    ...lage,
    groesse: klemmen(lage.groesse * faktor, 0.3, 4),
    drehung: gewendet(lage.drehung + grad),
  }
}

/** Which way a swipe over the picture changes the look; 0 for not at all. */
export function lookSchritt(dx: number, dy: number): -1 | 0 | 1 {
  'worklet'
  if (Math.abs(dx) <= 40 || Math.abs(dx) <= 1.4 * Math.abs(dy)) return 0
  return dx < 0 ? 1 : -1
}
