import type { NurLesbar } from '../lager/beobachten'
import { t } from '../texte'
import { geschuetzt } from './sichtbar'
import type { Ereignis } from './typen'

/** Its name on a locked phone or in a calendar, where others may look: of a protected topic it tells nothing. */
export const titelAussen = (eines: NurLesbar<Ereignis>): string =>
  geschuetzt(eines) ? t('ewz.kalender_neutral', 'VELUN-Treffen') : eines.titel
