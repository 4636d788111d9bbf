import type { Ortskundig } from '../../src/mitteilungen/push/pushZiel'
import { type Anlass, mitteilen } from '../mitteilungen/mitteilen'
import { t } from '../texte'
import type { Zustand } from '../zustand'
import { ankuendigung } from './ankuendigung'
import { zuZweit } from './chat'
import { erlebnisVon, raumId } from './themenchat'
import type { Chat } from './typen'

/** Tells a member what somebody did in a chat of theirs, as far as they want to hear of it. */
export function bescheidGeben(
  zustand: Zustand,
  chat: Chat,
  { von: wer, an, nachricht }: { von: string; an: string; nachricht?: number },
  art: Ortskundig,
  worte: () => string,
): void {
  const wie = ankuendigung(chat, an)
  if (wie === 'still') return
  // A reaction in company leads to its room, and is switched off with all others.
  const kategorie = art === 'reaktion' ? art : undefined
  const daten: Anlass = zuZweit(chat)
    ? { art, match_id: chat.id }
    : {
        art: art === 'snap' ? art : chat.art === 'gruppe' ? 'gruppe' : 'raum_chat',
        raum: raumId(chat),
        ...(chat.art === 'event' && { erlebnis_id: erlebnisVon(chat) }),
      }
  const verdeckt = () => t('push.verdeckt', 'Neues in einem Chat')
  mitteilen(zustand, an, { ...daten, wer, nachricht }, wie === 'ganz' ? worte : verdeckt, kategorie)
}
