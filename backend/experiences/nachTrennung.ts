import { chatsMit } from '../chats/chat'
import { erlebnisVon } from '../chats/themenchat'
import { type Nach, nichts } from '../trennung'
import { eventchatAngleichen } from './eventchat'

export const nach: Nach = {
  ...nichts('ende', 'hinaus', 'raumWeg', 'abgesagt', 'abgemeldet', 'promoterende', 'geloescht', 'vereint'),
  /** Also after its end, when nothing falls due any more. */
  block(zustand, { wer }) {
    for (const [, chat] of chatsMit(zustand, wer)) {
      const eines = chat.art === 'event' && zustand.experiences.erlebnisse[erlebnisVon(chat)]
      if (eines) eventchatAngleichen(zustand, erlebnisVon(chat), eines)
    }
  },
}
