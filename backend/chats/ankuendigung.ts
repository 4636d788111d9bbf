import type { NurLesbar } from '../lager/beobachten'
import { themaVon } from '../rooms/themen'
import { jetzt } from '../uhr'
import { zuZweit } from './chat'
import type { Chat } from './typen'

type Dort = NurLesbar<Pick<Chat, 'je' | 'art' | 'raum'>>

/** What is read on the phone's screen must not name a locked chat, nor one of a protected topic, nor who is there. */
export const verdeckt = ({ je, art, raum }: Dort, wer: string): boolean =>
  je[wer]?.gesperrt === true || (!zuZweit({ art }) && themaVon(raum)?.schutz !== undefined)

/** How a member may be told of what happens in a chat. */
export function ankuendigung(chat: Dort, wer: string): 'ganz' | 'verdeckt' | 'still' {
  if ((chat.je[wer]?.stummBis ?? 0) > jetzt()) return 'still'
  return verdeckt(chat, wer) ? 'verdeckt' : 'ganz'
}
