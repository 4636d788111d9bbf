import { t } from '@/shell/texte'
import { type Inhalt, mediumArt } from './Inhalt'

export const video: Inhalt = {
  in: (traeger) => mediumArt(traeger) === 'video',
  worte: () => `🎬 ${t('pe.video', 'Video')}`,
}
