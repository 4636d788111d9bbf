import { blockiert, chatZuZweit } from '../chats/chat'
import type { Zustand } from '../zustand'
import { status } from './freundschaft'

/**
 * - `blockiert`: neither finds anything of the other, by whatever address.
 * - `beendet`: what they had stays to be read; nothing new is told.
 * - `verbunden`: friends, or two who write to each other.
 * - `fremd`: anybody else.
 */
type Zueinander = 'blockiert' | 'beendet' | 'verbunden' | 'fremd'

/** What two members still are to each other. Whatever answers about somebody asks it. */
export function zueinander(zustand: Zustand, a: string, b: string): Zueinander {
  if (blockiert(zustand, a, b)) return 'blockiert'
  const chat = chatZuZweit(zustand, a, b)
  if ((chat && !chat.ruht) || status(zustand, a, b) === 'freunde') return 'verbunden'
  return chat ? 'beendet' : 'fremd'
}

/** Neither learns anything new of the other. */
export const vorbei = (zustand: Zustand, a: string, b: string): boolean =>
  ['blockiert', 'beendet'].includes(zueinander(zustand, a, b))
