import { verzeichnis } from '../lager/verzeichnis'
import type { Zustand } from '../zustand'
import type { Chat } from './typen'

const nachThema = verzeichnis<Chat>(({ art, raum }) => (art === 'thema' ? raum : undefined))

/** The chats of a topic, one for each region. */
export const themenchats = ({ chats: { chats } }: Zustand, raum: string): Chat[] =>
  nachThema(chats, raum).flatMap(([id]) => chats[id] ?? [])

/** The one that the member is in. Outside it goes by its topic: nobody is in two of them. */
export const themenchat = (zustand: Zustand, wer: string, raum: unknown): Chat | undefined =>
  typeof raum === 'string' ? themenchats(zustand, raum).find(({ leute }) => leute.includes(wer)) : undefined

/** The experience of whose members it is the chat: its id without the "e_". */
export const erlebnisVon = ({ id }: Pick<Chat, 'id'>): string => id.slice(2)

/** What the room of a chat is called outside. */
export const raumId = ({ id, art, raum }: Pick<Chat, 'id' | 'art' | 'raum'>): string =>
  art === 'thema' && raum ? raum : id
