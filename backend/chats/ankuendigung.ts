import { themaVon } from '../rooms/themen'
import { jetzt } from '../uhr'
import { zuZweit } from './chat'
import type { Chat } from './typen'

/**
 * How a member may be told of what happens in a chat: a locked one, and those of a protected topic, keep to themselves
 * who writes and what, so that nobody reads it on the phone's screen.
 */
export function ankuendigung(
  { je, art, raum }: Pick<Chat, 'je' | 'art' | 'raum'>,
  wer: string,
): 'ganz' | 'verdeckt' | 'still' {
  const { stummBis = 0, gesperrt } = je[wer] ?? {}
  if (stummBis > jetzt()) return 'still'
  const geschuetzt = !zuZweit({ art }) && themaVon(raum)?.schutz
  return gesperrt || geschuetzt ? 'verdeckt' : 'ganz'
}
