import { blockiert, blockierte, chatsMit, chatZuZweit, zuZweit } from '../chats/chat'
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

/** The same of one after another: only for those with whom the member has anything is it looked up. */
export function vorbeiMit(zustand: Zustand, ich: string): (wer: string) => boolean {
  const keineFremden = new Set([
    ...chatsMit(zustand, ich).flatMap(([, chat]) => (zuZweit(chat) ? chat.leute : [])),
    ...blockierte(zustand, ich),
  ])
  return (wer) => keineFremden.has(wer) && vorbei(zustand, ich, wer)
}
