import { t } from '@/shell/texte'
import { type Inhalt, mediumArt } from './Inhalt'
import { MediumBild, mediumBreite } from './medium'

export const foto: Inhalt = {
  in: (traeger) => mediumArt(traeger) === 'foto',
  worte: () => t('pe.foto', '📷 Foto'),
  zeile: () => `🖼 ${t('pe.foto_kurz', 'Foto')}`,
  Bild: MediumBild,
  breite: mediumBreite,
}
