import { jetzt } from '../uhr'
import type { Chat } from './typen'

/**
 * How a member may be told of what happens in a chat: a locked one keeps to itself who writes and what, so that
 * nobody reads it on the phone's screen.
 */
export function ankuendigung({ je }: Pick<Chat, 'je'>, wer: string): 'ganz' | 'verdeckt' | 'still' {
  const { stummBis = 0, gesperrt } = je[wer] ?? {}
  if (stummBis > jetzt()) return 'still'
  return gesperrt ? 'verdeckt' : 'ganz'
}
