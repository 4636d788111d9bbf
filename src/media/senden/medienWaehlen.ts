import {
  type ImagePickerAsset,
  type ImagePickerOptions,
  launchImageLibraryAsync,
  type MediaType,
  requestCameraPermissionsAsync,
} from 'expo-image-picker'
import { kameraOeffnen } from '@/platform/kamera/handykamera'
import { filmdauer } from '@/platform/medien/filmdauer'
import { fragen } from '@/shell/fragen/frage'
import { t } from '@/shell/texte'
import { galerieZugriff } from '../bild/galerieZugriff'
import { ALBUM_MAX } from '../grenzen'
import { albumTeile, type GewaehltesMedium, gewaehlt, istZuLang, zuLang } from './gewaehlt'

export interface Auswahl {
  teile: GewaehltesMedium[]
  /** What was left out, and why. */
  hinweis: string
}

const WIE: ImagePickerOptions = { quality: 0.85 }

/** Photos and videos of the member's choice; null when they cancel. Fails with what they are told. */
export async function medienWaehlen(
  kamera: boolean,
  arten: MediaType[] = ['images', 'videos', 'livePhotos'],
): Promise<Auswahl | null> {
  const auswahl = await medienAus(kamera, arten)
  const [erstes, ...weitere] = auswahl ?? []
  if (!auswahl || !erstes) return null
  if (!weitere.length) {
    if (istZuLang(erstes)) throw new Error(zuLang())
    return { teile: [gewaehlt(erstes)], hinweis: '' }
  }
  const { teile, weg } = albumTeile(auswahl)
  if (!teile.length) throw new Error(weg.join(' · '))
  return { teile, hinweis: weg.join(' · ') }
}

/** The same as the device gives them; a film's length is in milliseconds. The system's camera ends one after so many seconds. */
export async function medienAus(
  kamera: boolean,
  arten: MediaType[],
  max = ALBUM_MAX,
  sekunden = 30,
): Promise<ImagePickerAsset[] | null> {
  const assets = await (kamera ? aufnehmen(sekunden) : ausGalerie(arten, max))
  return assets?.map((eines) => ({ ...eines, duration: filmdauer(eines.duration) })) ?? null
}

async function ausGalerie(mediaTypes: MediaType[], max: number): Promise<ImagePickerAsset[] | null> {
  zugriffPruefen(await galerieZugriff())
  const { assets } = await launchImageLibraryAsync({
    ...WIE,
    mediaTypes,
    allowsMultipleSelection: max > 1,
    orderedSelection: true,
    selectionLimit: max,
  }).catch(unlesbar)
  return assets
}

/** Android's cameras take either photos or videos. */
async function aufnehmen(videoMaxDuration: number): Promise<ImagePickerAsset[] | null> {
  const antwort = await fragen({
    titel: t('app.kamera', 'Kamera'),
    knoepfe: [
      { wahl: 'images', titel: t('cm.foto', 'Foto') },
      { wahl: 'videos', titel: t('cm.video', 'Video') },
      { wahl: 'nein', titel: t('g.abbrechen', 'Abbrechen'), art: 'leise' },
    ],
  })
  if (!antwort || antwort.wahl === 'nein') return null
  zugriffPruefen(await requestCameraPermissionsAsync())
  const { assets } = await kameraOeffnen({ ...WIE, videoMaxDuration, mediaTypes: [antwort.wahl] }).catch(
    unlesbar,
  )
  return assets
}

function zugriffPruefen({ granted }: { granted: boolean }): void {
  if (!granted) throw new Error(t('app.kein_zugriff', 'Kein Zugriff.'))
}

/** The picker's own words are English, and for developers. */
function unlesbar(): never {
  throw new Error(t('app.bild_unlesbar', 'Dieses Bild lässt sich nicht öffnen.'))
}
