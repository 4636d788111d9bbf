import type { TimerBeilage } from '../../src/chats/typen'
import { t } from '../texte'
import type { Beilagenart } from './beilagen'
import { nameVon } from './bescheid'

export const timerBeilage: Beilagenart<TimerBeilage> = {
  fuer: (zustand, _ich, beilage, von) => ({ ...beilage, wer: nameVon(zustand, von) }),
  worte: () => `⏱ ${t('cb.timer_titel', 'Selbstlöschende Nachrichten')}`,
}
