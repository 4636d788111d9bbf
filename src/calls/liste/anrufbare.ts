import type { ChatZeile } from '@/chats/zeile/typen'
import type { Person } from '@/shell/typen'

/** Somebody whom the member can call: by the chat, where it is no friend. */
export interface Anrufbarer extends Person {
  chat_id?: string
  erst_selfie?: boolean
}

/** Everybody once, by name. */
export function anrufbare(
  freunde: readonly Person[],
  chats: readonly ChatZeile[],
  sprache: string,
): Anrufbarer[] {
  const alle = new Map<string, Anrufbarer>(
    freunde.map(({ user_id, name, foto }) => [user_id, { user_id, name, foto }]),
  )
  for (const { art, typ, aktiv, beendet, gesperrt, user_id, name, foto, chat_id, erst_selfie } of chats) {
    const zuZweit = art === 'direkt' && (typ === 'match' || typ === 'freund')
    // Whoever is behind the lock shows nowhere else.
    if (!user_id || !zuZweit || aktiv === false || beendet || gesperrt || alle.has(user_id)) continue
    alle.set(user_id, { user_id, name, foto, chat_id, erst_selfie })
  }
  return [...alle.values()].sort((a, b) => a.name.localeCompare(b.name, sprache))
}
