import type { Datei } from '@/platform/datei/dateiTeil'
import { verkleinert } from '../bild/verkleinert'
import type { Overlay } from '../overlay/typen'
import type { Medium } from '../typen'
import type { GewaehltesMedium } from './gewaehlt'

const QUALITAET = 0.85

/** A photo or video as the member sends it. */
export interface Sendung {
  medium: GewaehltesMedium
  text?: string
  overlay?: Overlay
  einmal?: boolean
  album?: string
}

/** The upload of a medium, and what stands for it in the talk until it has arrived. */
interface MediumAuftrag {
  datei: Datei
  felder: Record<'text' | 'overlay' | 'einmal' | 'live', string> & { album?: string }
  bild: { text: string; medium: Medium }
}

export async function mediumAuftrag(sendung: Sendung): Promise<MediumAuftrag> {
  const { medium, overlay, einmal = false, album } = sendung
  const { uri, name, mime, art, breite: width, hoehe: height, live, dauer } = medium
  const text = sendung.text?.trim() ?? ''
  const datei = { uri, name, typ: mime }
  const klein = art === 'foto' ? verkleinert(datei, { breite: width, hoehe: height }, QUALITAET) : datei
  return {
    datei: await klein,
    felder: {
      text,
      overlay: overlay ? JSON.stringify(overlay) : '',
      einmal: String(einmal),
      live: String(live && art === 'video'),
      ...(album && { album }),
    },
    bild: {
      text: einmal ? '' : text,
      medium: {
        id: '',
        url: uri,
        art,
        width,
        height,
        live,
        album,
        sichtbar: true,
        von_mir: true,
        ...(dauer && { dauer }),
        ...(overlay && { overlay }),
      },
    },
  }
}

/** Names an album: the moment, and a chance. */
const albumId = (): string => `a${Date.now().toString(36)}${Math.random().toString(36).slice(2, 10)}`

/** The parts of an album, the words with the first. */
export const alsAlbum = (teile: readonly GewaehltesMedium[], text: string): Sendung[] => {
  const album = albumId()
  return teile.map((medium, i) => ({ medium: { ...medium, live: false }, album, ...(i === 0 && { text }) }))
}
