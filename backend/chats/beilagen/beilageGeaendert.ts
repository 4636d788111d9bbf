import { type NurLesbar, nurLesen } from '../../lager/beobachten'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import { chatFuer, chatMit } from '../chat'
import type { Gespeichert } from '../typen'

/** The message in which this place, share, poll or document lies. */
export function nachrichtMit(zustand: Zustand, chat: string, id: string): Gespeichert | undefined {
  const hier = chatMit(zustand, chat)
  const mit = ({ beilage }: NurLesbar<Gespeichert>) => beilage && 'id' in beilage && beilage.id === id
  return hier?.nachrichten[nurLesen(hier).nachrichten.findLastIndex(mit)]
}

/** The same, where this member still finds it. */
export function beilageVor(zustand: Zustand, wer: string, chat: string, id: string): Gespeichert | undefined {
  const nachricht = chatFuer(zustand, wer, chat) && nachrichtMit(zustand, chat, id)
  return nachricht && !nachricht.entferntVon[wer] ? nachricht : undefined
}

/** Open chats hear of it with their next poll. */
export function beilageGeaendert(zustand: Zustand, chat: string, id: string): void {
  const nachricht = nachrichtMit(zustand, chat, id)
  if (nachricht) nachricht.geaendert = jetzt()
}
