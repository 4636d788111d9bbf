import { t } from '@/shell/texte'
import type { Geschlecht } from '../beitritt/typen'
import { Auswahl } from './Auswahl'

interface Props {
  wert: Geschlecht | undefined
  setzen: (wert: Geschlecht) => void
}

export const Geschlechtwahl = (wahl: Props) => (
  <Auswahl
    titel={t('reg.ich_bin', 'Ich bin')}
    texte={{
      frau: t('g.frau', 'Frau'),
      mann: t('g.mann', 'Mann'),
      andere: t('g.divers', 'Divers'),
    }}
    {...wahl}
  />
)
