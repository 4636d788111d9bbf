import { chatsMit } from '../chats/chat'
import { erlebnisVon } from '../chats/themenchat'
import { type Nach, nichts } from '../trennung'
import type { Zustand } from '../zustand'
import { eventchatAngleichen } from './eventchat'

/** Once they have parted, also from what is over, where nothing falls due any more. */
const ausDenGespraechen =
  (zustand: Zustand, { wer }: { wer: string }) =>
  () => {
    for (const [, chat] of chatsMit(zustand, wer)) {
      const eines = chat.art === 'event' && zustand.experiences.erlebnisse[erlebnisVon(chat)]
      if (eines) eventchatAngleichen(zustand, erlebnisVon(chat), eines)
    }
  }

export const nach: Nach = {
  ...nichts('raumWeg', 'abgesagt', 'abgemeldet', 'promoterende', 'geloescht', 'vereint'),
  block: ausDenGespraechen,
  ende: ausDenGespraechen,
  hinaus: ausDenGespraechen,
}
