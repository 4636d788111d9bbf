import type { ChatListe, ChatZeile } from '@/chats/zeile/typen'
import { personVon } from './personVon'
import { SchnellKarte } from './SchnellKarte'
import { ZeilenBlatt } from './ZeilenBlatt'

export interface Halt {
  zeile: ChatZeile
  /** Its picture was held, or any other part of it. */
  was: 'zeile' | 'person'
}

interface Props extends Halt {
  listen: readonly ChatListe[]
  onZu: () => void
  /** Does something to the inbox, which then loads. */
  onTun: (tat: () => Promise<string | undefined>) => void
}

/** What a long press on a conversation opens. */
export const Gehalten = ({ zeile, was, listen, onZu, onTun }: Props) =>
  was === 'zeile' ? (
    <ZeilenBlatt zeile={zeile} listen={listen} onZu={onZu} onTun={onTun} />
  ) : (
    <SchnellKarte person={personVon(zeile)} onZu={onZu} onTun={onTun} />
  )
