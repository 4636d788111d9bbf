import type { ChatZeile } from '@/chats/zeile/typen'

/** Whom a row is about, when that is one person. */
export function personVon({ art, user_id, name, foto, chat_id }: ChatZeile) {
  return art === 'direkt' && user_id ? { user_id, name, foto, chat_id } : undefined
}

export type Rufperson = NonNullable<ReturnType<typeof personVon>>
