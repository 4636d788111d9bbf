import type { ImagePickerAsset } from 'expo-image-picker'
import { t } from '@/shell/texte'
import { ALBUM_MAX, VIDEO_MAX_MS } from '../grenzen'

/** A photo or video that the member has picked or just taken. */
export interface GewaehltesMedium {
  uri: string
  art: 'foto' | 'video'
  mime: string
  /** Seconds; 0 for a photo. */
  dauer: number
  breite: number
  hoehe: number
  /** The moving half of a live photo. */
  live: boolean
  name: string
}

export const zuLang = () => t('cm.video_lang', 'Ein Video im Chat darf höchstens 30 Sekunden lang sein.')

/** What can be sent of a choice, and why the rest can't. */
export function albumTeile(auswahl: readonly ImagePickerAsset[]): {
  teile: GewaehltesMedium[]
  weg: string[]
} {
  const teile: GewaehltesMedium[] = []
  const weg: string[] = []
  auswahl.slice(0, ALBUM_MAX).forEach((eines, i) => {
    const nummer = i + 1
    if (istZuLang(eines)) weg.push(`${nummer}: ${zuLang()}`)
    // Among several a live photo is a photo: its film has sound.
    else teile.push(gewaehlt({ ...eines, pairedVideoAsset: null }, nummer))
  })
  if (auswahl.length > ALBUM_MAX) {
    weg.push(t('cm.album_max', 'Höchstens {n} auf einmal — die ersten {n} sind gewählt.', { n: ALBUM_MAX }))
  }
  return { teile, weg }
}

export const istZuLang = ({ type, duration }: ImagePickerAsset): boolean =>
  type === 'video' && (duration ?? 0) > VIDEO_MAX_MS

export function gewaehlt(eines: ImagePickerAsset, nummer = 1): GewaehltesMedium {
  const { uri, type, mimeType, duration, width, height, fileName, pairedVideoAsset: film } = eines
  const art = type === 'video' || film ? 'video' : 'foto'
  return {
    uri: film?.uri ?? uri,
    art,
    mime: (film ? undefined : mimeType) ?? (art === 'video' ? 'video/mp4' : 'image/jpeg'),
    dauer: art === 'video' ? (film ? (film.duration ?? 3000) : (duration ?? 0)) / 1000 : 0,
    breite: width || 3,
    hoehe: height || 4,
    live: Boolean(film),
    name: (film ? undefined : fileName) || (art === 'video' ? `video${nummer}.mp4` : `foto${nummer}.jpg`),
  }
}
