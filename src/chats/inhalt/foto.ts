import { t } from '@/shell/texte'
import { type Inhalt, mediumArt } from './Inhalt'

export const foto: Inhalt = {
  in: (traeger) => mediumArt(traeger) === 'foto',
  worte: () => t('pe.foto', '📷 Foto'),
  zeile: () => `🖼 ${t('pe.foto_kurz', 'Foto')}`,
}
