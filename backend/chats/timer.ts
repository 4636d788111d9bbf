import { TIMER_SEKUNDEN } from '../../src/chats/grenzen'
import { Abweisung } from '../Abweisung'
import { nurLesen } from '../beobachten'
import type { Mitglied } from '../mitglied'
import { t } from '../texte'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { leeren, schreiben } from './nachricht'
import type { Chat } from './typen'

/** From now on new messages vanish after so long; the chat says who wanted it. */
export function timerSetzen(zustand: Zustand, chat: Chat, ich: Mitglied, sekunden: unknown): void {
  const wert = TIMER_SEKUNDEN.find((einer) => einer === sekunden)
  if (wert === undefined || chat.art === 'thema') {
    throw new Abweisung(400, t('abw.hier_nicht', 'Das geht hier nicht.'))
  }
  if (wert === (chat.timer ?? 0)) return
  chat.timer = wert
  schreiben(zustand, chat, ich.id, { beilage: { art: 'timer', sekunden: wert } })
}

/** Takes away what has had its time, on all sides. */
export function verschwinden(zustand: Zustand): void {
  const { chats } = zustand.chats
  for (const { id, verschwindet } of Object.values(nurLesen(chats))) {
    const chat = verschwindet && verschwindet <= jetzt() ? chats[id] : undefined
    if (!chat) continue
    for (const nachricht of chat.nachrichten) {
      if (!nachricht.verschwindet || nachricht.verschwindet > jetzt()) continue
      leeren(zustand, chat, nachricht)
      delete nachricht.verschwindet
      for (const wer of chat.leute) nachricht.entferntVon[wer] ??= jetzt()
    }
    const weitere = chat.nachrichten.flatMap(({ verschwindet }) => verschwindet ?? [])
    if (weitere.length) chat.verschwindet = Math.min(...weitere)
    else delete chat.verschwindet
  }
}
