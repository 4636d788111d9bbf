import { chatZuZweit } from '../chats/chat'
import { leeren } from '../chats/nachricht'
import { nurLesen } from '../lager/beobachten'
import { type Nach, nichts } from '../trennung'
import { jetzt } from '../uhr'
import { hatGesehen } from './chatmedien/frist'

export const nach: Nach = {
  ...nichts('block', 'hinaus', 'raumWeg', 'abgesagt', 'abgemeldet', 'promoterende', 'geloescht', 'vereint'),
  /** What opens once and has not been opened is taken back: whoever sent it may not find the chat any more. */
  ende:
    (zustand, { wer, mit }) =>
    () => {
      const chat = chatZuZweit(zustand, wer, mit)
      if (!chat?.ruht) return
      for (const [i, { von, medium }] of nurLesen(chat).nachrichten.entries()) {
        const eines = medium && nurLesen(zustand.media.medien)[medium.id]
        const an = von === wer ? mit : wer
        const nachricht = eines?.einmal && !hatGesehen(eines, an) && chat.nachrichten[i]
        if (!nachricht) continue
        leeren(zustand, chat, nachricht)
        nachricht.entferntVon[an] ??= jetzt()
      }
    },
}
