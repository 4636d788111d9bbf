/** How a picture lies in its box: a point p from the box's middle is drawn at s × p + (tx, ty) from it. */
export interface Zoom {
  s: number
  tx: number
  ty: number
}

export interface Box {
  breite: number
  hoehe: number
}

export interface Punkt {
  x: number
  y: number
}

export const NULL_ZOOM: Zoom = { s: 1, tx: 0, ty: 0 }
const BILD_ZOOM_MAX = 4
const ZOOM_DOPPEL = 2.5
const ZU_NACH_UNTEN = 120
/** Two taps closer together than this are a double tap. */
export const DOPPEL_MS = 280
/** A finger that has gone less far has tapped. */
export const TIPP_PX = 10

export const istGezoomt = ({ s }: Zoom): boolean => s > 1.01

const zwischen = (min: number, wert: number, max: number) => Math.min(max, Math.max(min, wert))

/** The nearest place that leaves no gap at the box's edges. */
export function klemmen({ s, tx, ty }: Zoom, { breite, hoehe }: Box): Zoom {
  const neu = zwischen(1, s, BILD_ZOOM_MAX)
  const [x, y] = [((neu - 1) * breite) / 2, ((neu - 1) * hoehe) / 2]
  // Without a minus before a zero.
  return { s: neu, tx: zwischen(-x, tx, x) + 0, ty: zwischen(-y, ty, y) + 0 }
}

/** Another scale, at which the point of the picture under the finger stays there. */
export function umPunkt({ s, tx, ty }: Zoom, neu: number, punkt: Punkt, box: Box): Zoom {
  const ziel = zwischen(1, neu, BILD_ZOOM_MAX)
  const [qx, qy] = [(punkt.x - tx) / s, (punkt.y - ty) / s]
  return klemmen({ s: ziel, tx: punkt.x - ziel * qx, ty: punkt.y - ziel * qy }, box)
}

interface Finger {
  abstand: number
  mitte: Punkt
}

export function pinch(start: Zoom, anfang: Finger, jetzt: Finger, box: Box): Zoom {
  const neu = umPunkt(start, (start.s * jetzt.abstand) / (anfang.abstand || 1), anfang.mitte, box)
  return schieben(neu, jetzt.mitte.x - anfang.mitte.x, jetzt.mitte.y - anfang.mitte.y, box)
}

export const schieben = ({ s, tx, ty }: Zoom, dx: number, dy: number, box: Box): Zoom =>
  klemmen({ s, tx: tx + dx, ty: ty + dy }, box)

export const doppeltipp = (zoom: Zoom, punkt: Punkt, box: Box): Zoom =>
  zoom.s > 1.05 ? NULL_ZOOM : umPunkt(zoom, ZOOM_DOPPEL, punkt, box)

/** Whether a pull lets go of the picture: far enough down, or fast. */
export const schliessen = ({ s }: Zoom, dx: number, dy: number, vy = 0): boolean =>
  s <= 1.01 && dy > Math.abs(dx) && (dy > ZU_NACH_UNTEN || (dy > 40 && vy > 1.2))

export const zurMitte = (x: number, y: number, { breite, hoehe }: Box): Punkt => ({
  x: x - breite / 2,
  y: y - hoehe / 2,
})
