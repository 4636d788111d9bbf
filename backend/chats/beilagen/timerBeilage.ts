import type { TimerBeilage } from '../../../src/chats/beilage/typen'
import { t } from '../../texte'
import { nameVon } from '../bescheid'
import type { Beilagenart } from './beilagen'

export const timerBeilage: Beilagenart<TimerBeilage> = {
  fuer: (zustand, _ich, beilage, von) => ({ ...beilage, wer: nameVon(zustand, von) }),
  worte: () => `⏱ ${t('cb.timer_titel', 'Selbstlöschende Nachrichten')}`,
}
