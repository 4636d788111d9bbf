import { t } from '@/shell/texte'
import { type Inhalt, mediumArt } from './Inhalt'
import { MediumBild, mediumBreite } from './medium'

export const video: Inhalt = {
  in: (traeger) => mediumArt(traeger) === 'video',
  worte: () => `🎬 ${t('pe.video', 'Video')}`,
  Bild: MediumBild,
  breite: mediumBreite,
}
