import type { Linse } from '@/media/kreativ/typen'
import type { Stickerstueck } from '@/media/overlay/typen'
import type { Gesicht, Punkt } from '@/platform/kamera/linsen/typen'

/** A lens: its middle, its side, and how far it is turned, in radians. */
interface Lage extends Punkt {
  w: number
  dreh: number
}

interface Flaeche {
  breite: number
  hoehe: number
}

/** Finders see no forehead: so much of a face's height lies above. */
const STIRN_UEBER = 0.12

/** So far above the middle the eyes lie where the finder doesn't tell. */
const AUGEN_UEBER = 0.12

/** Where a lens sits on a face of the live picture. */
export function linsenLage(
  gesicht: Gesicht,
  { anker, dy = 0, breite = 1 }: Pick<Linse, 'anker'> & Partial<Linse>,
): Lage {
  const { left, top, width, height, roll = 0, linkesAuge: links, rechtesAuge: rechts } = gesicht
  const augen = links && rechts && { x: (links.x + rechts.x) / 2, y: (links.y + rechts.y) / 2 }
  const schief = augen ? Math.atan2(rechts.y - links.y, rechts.x - links.x) : (-roll * Math.PI) / 180
  // A mirrored face has its eyes the other way round, and stands on its feet all the same.
  const dreh = schief > Math.PI / 2 ? schief - Math.PI : schief < -Math.PI / 2 ? schief + Math.PI : schief
  const ganz = height * (1 + STIRN_UEBER)
  const mitte = { x: left + width / 2, y: top + height / 2 - (height * STIRN_UEBER) / 2 }
  const ueber = ({ x, y }: Punkt, um: number) => ({ x: x + Math.sin(dreh) * um, y: y - Math.cos(dreh) * um })
  const am =
    anker === 'augen'
      ? (augen ?? ueber(mitte, ganz * AUGEN_UEBER))
      : anker === 'scheitel'
        ? ueber(mitte, ganz / 2)
        : mitte
  return { ...ueber(am, -dy * ganz), w: breite * width, dreh }
}

/** The same in dots of the photo, which fills the live picture's view beyond its edges. */
export function sucherZuFoto({ x, y, w, dreh }: Lage, sucher: Flaeche, foto: Flaeche): Lage {
  const faktor = Math.max(sucher.breite / foto.breite, sucher.hoehe / foto.hoehe)
  const ueber = (seite: keyof Flaeche) => (foto[seite] * faktor - sucher[seite]) / 2
  return { x: (x + ueber('breite')) / faktor, y: (y + ueber('hoehe')) / faktor, w: w / faktor, dreh }
}

/** The lens as a sticker on the photo; none where it would lie beside it. */
export function fotoSticker(
  { x, y, w, dreh }: Lage,
  { breite, hoehe }: Flaeche,
  motiv: string,
  basis = 0,
): Stickerstueck | undefined {
  const [fx, fy] = [x / breite, y / hoehe]
  const daneben = [fx, fy].some((anteil) => anteil <= -0.2 || anteil >= 1.2)
  if (daneben || !basis) return undefined
  const zwischen = (wert: number, von: number, bis: number) => Math.min(bis, Math.max(von, wert))
  return {
    art: 'bild',
    motiv,
    x: zwischen(fx, 0, 1),
    y: zwischen(fy, 0, 1),
    groesse: Math.round(zwischen(w / breite / basis, 0.3, 4) * 100) / 100,
    drehung: Math.round((dreh * 180) / Math.PI) + 0,
  }
}
