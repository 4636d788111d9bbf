import type { Fixiert } from '../../src/chats/typen'
import type { Mitglied } from '../mitglied'
import { nachrichtIn } from './chat'
import type { Chat } from './typen'

/** What both have pinned, the latest first. One that the member has deleted for themselves stays away. */
export const fixierte = (chat: Chat, { id: ich }: Mitglied): Fixiert[] =>
  chat.fixiert.flatMap((id) => {
    const nachricht = nachrichtIn(chat, id)
    return nachricht && !nachricht.entferntVon[ich]
      ? [
          {
            id,
            text: nachricht.text,
            beilage: nachricht.beilage,
            medium: nachricht.medium?.art,
            ...(nachricht.empfohlen && { empfehlung: true }),
          },
        ]
      : []
  })
