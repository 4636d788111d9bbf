import { laufzeit } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { type Inhalt, mediumArt } from './Inhalt'

const worte = () => `🎤 ${t('pe.sprache', 'Sprachnachricht')}`

export const sprache: Inhalt = {
  in: (traeger) => mediumArt(traeger) === 'sprache',
  worte,
  zeile: ({ dauer }) => (dauer === undefined ? worte() : `${worte()} (${laufzeit(dauer)})`),
}
