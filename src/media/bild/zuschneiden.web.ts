import { createElement } from 'react'
import { createRoot } from 'react-dom/client'
import type { Datei } from '@/platform/datei/dateiTeil'
import { t } from '@/shell/texte'
import type { ausschnitt } from './ausschnitt'
import { Zuschnitt } from './Zuschnitt'

type Teil = ReturnType<typeof ausschnitt>

const MAX_BREITE = 1600

/** A browser's file dialog can't crop, so the member does it here; null when they cancel. */
export async function zuschneiden(
  datei: Datei,
  aspect: [breite: number, hoehe: number],
  quality: number,
): Promise<Datei | null> {
  const bild = new Image()
  bild.src = datei.uri
  // What no browser can show the back end refuses, with its reason.
  if (
    !(await bild.decode().then(
      () => true,
      () => false,
    ))
  )
    return datei

  const teil = await fragen(bild, aspect)
  if (!teil) return null
  const inhalt = await schneiden(bild, teil, quality)
  return { ...datei, typ: inhalt.type, uri: URL.createObjectURL(inhalt) }
}

function fragen(bild: HTMLImageElement, aspect: [number, number]): Promise<Teil | null> {
  const ort = document.body.appendChild(document.createElement('div'))
  const wurzel = createRoot(ort)
  return new Promise<Teil | null>((onFertig) => {
    const flaeche = { breite: bild.naturalWidth, hoehe: bild.naturalHeight }
    wurzel.render(createElement(Zuschnitt, { uri: bild.src, bild: flaeche, aspect, onFertig }))
  }).finally(() => {
    wurzel.unmount()
    ort.remove()
  })
}

async function schneiden(
  bild: HTMLImageElement,
  { x, y, breite, hoehe }: Teil,
  quality: number,
): Promise<Blob> {
  const leinwand = document.createElement('canvas')
  leinwand.width = Math.min(MAX_BREITE, Math.round(breite))
  leinwand.height = Math.round((leinwand.width * hoehe) / breite)
  const stift = leinwand.getContext('2d')
  let typ = 'image/jpeg'
  if (stift) {
    stift.drawImage(bild, x, y, breite, hoehe, 0, 0, leinwand.width, leinwand.height)
    // By what is see-through the back end knows a logo.
    if (durchsichtig(stift)) typ = 'image/png'
    else {
      // A hair of it at the edge would turn black in a JPEG.
      stift.globalCompositeOperation = 'destination-over'
      stift.fillStyle = '#fff'
      stift.fillRect(0, 0, leinwand.width, leinwand.height)
    }
  }
  const inhalt = await new Promise<Blob | null>((fertig) => leinwand.toBlob(fertig, typ, quality))
  if (!inhalt) throw new Error(t('app.bild_unlesbar', 'Dieses Bild lässt sich nicht öffnen.'))
  return inhalt
}

/** More than a hundredth of the picture lets the ground through. */
function durchsichtig(stift: CanvasRenderingContext2D): boolean {
  const { data } = stift.getImageData(0, 0, stift.canvas.width, stift.canvas.height)
  let leer = 0
  for (let i = 3; i < data.length; i += 4) if (data[i] === 0) leer++
  return leer > data.length / 400
}
