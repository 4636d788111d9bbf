import { launchImageLibraryAsync } from 'expo-image-picker'
import { galerieZugriff } from '@/media/bild/galerieZugriff'
import { filmdauer } from '@/platform/medien/filmdauer'
import { t } from '@/shell/texte'
import { KURZVIDEO_MAX_MS, KURZVIDEO_MAX_S } from '../grenzen'

/** Where a video of the member's choice lies; undefined when they cancel. Fails with what they are told. */
export async function videoWaehlen(): Promise<string | undefined> {
  if (!(await galerieZugriff()).granted) throw new Error(t('app.kein_zugriff', 'Kein Zugriff.'))
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: ['videos'],
    videoMaxDuration: KURZVIDEO_MAX_S,
    quality: 1,
  }).catch(unlesbar)
  const [film] = assets ?? []
  if (filmdauer(film?.duration) > KURZVIDEO_MAX_MS) throw new Error(t('kv.zu_lang', 'Höchstens 60 Sekunden.'))
  return film?.uri
}

/** The picker's own words are English, and for developers. */
function unlesbar(): never {
  throw new Error(t('kv.unlesbar', 'Dieses Video lässt sich nicht öffnen.'))
}
