import { blockiert, meineChats, zuZweit } from '../chats/chat'
import type { Mitglied } from '../mitglied'
import type { Zustand } from '../zustand'
import { freundeVon } from './freundschaft'
import { zueinander } from './zueinander'

/** Friends, and whom the member writes with: they may bring each other into groups and calls. */
export function verbunden(zustand: Zustand, ich: string, wer: unknown): wer is string {
  if (typeof wer !== 'string' || !Object.hasOwn(zustand.mitglieder, wer)) return false
  return zueinander(zustand, ich, wer) === 'verbunden'
}

export function verbundene(zustand: Zustand, ich: Mitglied): string[] {
  const ausChats = meineChats(zustand, ich)
    .filter((chat) => zuZweit(chat) && !chat.ruht)
    .flatMap(({ leute }) => leute.filter((wer) => wer !== ich.id))
  return [...new Set([...freundeVon(zustand, ich.id), ...ausChats])].filter(
    (wer) => zustand.mitglieder[wer] && !blockiert(zustand, ich.id, wer),
  )
}
