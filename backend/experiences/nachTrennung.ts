import { chatsMit } from '../chats/chat'
import { erlebnisVon } from '../chats/themenchat'
import { verborgen } from '../chats/wer'
import { type Nach, nichts } from '../trennung'
import type { Zustand } from '../zustand'
import { ausladen } from './einladen/ausladen'
import { einsWerden } from './einsWerden'
import { eventchatAngleichen } from './eventchat'
import { fahrtEntfaellt } from './unterwegs/fahrtAbsagen'

/** Once they have parted, also from what is over, where nothing falls due any more. */
const ausDenGespraechen =
  (zustand: Zustand, { wer }: { wer: string }) =>
  () => {
    for (const [id, eines] of gespraeche(zustand, wer)) eventchatAngleichen(zustand, id, eines)
  }

/** The experiences of whose talks they are part. */
const gespraeche = (zustand: Zustand, wer: string) =>
  chatsMit(zustand, wer).flatMap(([, chat]) => {
    const eines = chat.art === 'event' && zustand.experiences.erlebnisse[erlebnisVon(chat)]
    return eines ? [[erlebnisVon(chat), eines, chat] as const] : []
  })

export const nach: Nach = {
  ...nichts('raumWeg', 'abgesagt', 'abgemeldet', 'promoterende', 'geloescht'),
  vereint: einsWerden,
  block(zustand, { wer, mit }) {
    for (const [id, eines, chat] of gespraeche(zustand, wer)) {
      // Whom a driver has blocked may be waiting for them at a station.
      const sahSie = chat.leute.includes(mit) && verborgen(zustand, chat, wer, mit)
      if (sahSie && eines.gastgeber !== wer) fahrtEntfaellt(zustand, wer, id, eines, [mit])
    }
    return ausDenGespraechen(zustand, { wer })
  },
  ende:
    (zustand, { wer, mit }) =>
    () => {
      ausladen(zustand, wer, mit)
      ausDenGespraechen(zustand, { wer })()
    },
  hinaus: ausDenGespraechen,
}
