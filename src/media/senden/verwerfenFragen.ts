import { bestaetigen } from '@/shell/fragen/bestaetigen'
import { t } from '@/shell/texte'

/** Whether the member gives up what they have made of a picture before it was sent. */
export const verwerfenFragen = (): Promise<boolean> =>
  bestaetigen(
    t('sg.verwerfen_titel', 'Bearbeitung verwerfen?'),
    t('ew.verwerfen', 'Verwerfen'),
    t('sg.verwerfen_text', 'Was du gemacht hast, ist dann weg.'),
  )
