import type { PushDaten } from '../../src/shell/push/pushDaten'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'

/** An open chat asks for news more often than this. */
const OFFEN_MS = 8000

/** The member has this chat before them: it asks what is new. */
export function vorAugenHalten({ push }: Zustand, wer: string, chat: string): void {
  push.vorAugen[wer] = { chat, wann: jetzt() }
}

/** What happens there needs no notification, save a call: the member may look at it on another device. */
export function vorAugen(
  { push }: Zustand,
  wer: string,
  { art, match_id, chat_id, raum }: PushDaten,
): boolean {
  const offen = push.vorAugen[wer]
  return (
    offen !== undefined &&
    art !== 'anruf' &&
    Math.abs(jetzt() - offen.wann) < OFFEN_MS &&
    [match_id, chat_id, raum].includes(offen.chat)
  )
}
