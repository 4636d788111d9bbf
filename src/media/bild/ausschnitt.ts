export interface Flaeche {
  breite: number
  hoehe: number
}

/** How a picture lies under the frame that cuts it: its upper left corner, and its size against the least. */
interface Lage {
  x: number
  y: number
  zoom: number
}

const MAX_ZOOM = 4

/** The picture's dots take this much of the screen's when it just fills the frame. */
const masstab = (bild: Flaeche, rahmen: Flaeche): number =>
  Math.max(rahmen.breite / bild.breite, rahmen.hoehe / bild.hoehe)

export function groesse(bild: Flaeche, rahmen: Flaeche, zoom: number): Flaeche {
  const faktor = masstab(bild, rahmen) * zoom
  return { breite: bild.breite * faktor, hoehe: bild.hoehe * faktor }
}

/** The nearest place in which the picture still fills the whole frame. */
export function gefuellt(bild: Flaeche, rahmen: Flaeche, lage: Lage): Lage {
  const zoom = Math.min(MAX_ZOOM, Math.max(1, lage.zoom))
  const { breite, hoehe } = groesse(bild, rahmen, zoom)
  return {
    x: Math.min(0, Math.max(rahmen.breite - breite, lage.x)),
    y: Math.min(0, Math.max(rahmen.hoehe - hoehe, lage.y)),
    zoom,
  }
}

/** Closer or further, around the middle of the frame. */
export function gezoomt(bild: Flaeche, rahmen: Flaeche, lage: Lage, faktor: number): Lage {
  const zoom = Math.min(MAX_ZOOM, Math.max(1, lage.zoom * faktor))
  const wirklich = zoom / lage.zoom
  const [mitteX, mitteY] = [rahmen.breite / 2, rahmen.hoehe / 2]
  return gefuellt(bild, rahmen, {
    x: mitteX - (mitteX - lage.x) * wirklich,
    y: mitteY - (mitteY - lage.y) * wirklich,
    zoom,
  })
}

export const mittig = (bild: Flaeche, rahmen: Flaeche): Lage => {
  const { breite, hoehe } = groesse(bild, rahmen, 1)
  return { x: (rahmen.breite - breite) / 2, y: (rahmen.hoehe - hoehe) / 2, zoom: 1 }
}

/** The part under the frame, in the picture's own dots. */
export function ausschnitt(bild: Flaeche, rahmen: Flaeche, { x, y, zoom }: Lage) {
  const faktor = masstab(bild, rahmen) * zoom
  return { x: -x / faktor, y: -y / faktor, breite: rahmen.breite / faktor, hoehe: rahmen.hoehe / faktor }
}
