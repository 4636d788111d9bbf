import type { TimerBeilage } from '../../../src/chats/beilage/typen'
import { t } from '../../texte'
import type { Beilagenart } from './beilagen'

export const timerBeilage: Beilagenart<TimerBeilage> = {
  fuer: (_zustand, _ich, beilage, von) => ({ ...beilage, wer: von }),
  worte: () => `⏱ ${t('cb.timer_titel', 'Selbstlöschende Nachrichten')}`,
}
