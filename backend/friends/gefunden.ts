import { chatsMit } from '../chats/chat'
import { anonym } from '../chats/wer'
import { hash } from '../kennung'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { zeigtSichNicht } from './person'

/** As long as a found person may stay on the screen. */
const GILT_MS = 60 * 60_000

const paar = (ich: string, wer: string): string => hash(`gefunden ${ich} ${wer}`)

/** A search has shown the member somebody whom nothing else would. Of others it keeps nothing. */
export function gefundenMerken(zustand: Zustand, ich: string, wer: string): void {
  if (zeigtSichNicht(zustand, ich, wer)) zustand.friends.gefunden[paar(ich, wer)] = { bis: jetzt() + GILT_MS }
}

/**
 * Whether the member may ask for this friendship. Who hides from strangers is asked by those alone whom a search, a chat
 * or somebody else has led to them: an id that has leaked somewhere opens nobody.
 */
export const darfBitten = (zustand: Zustand, ich: string, wer: string): boolean =>
  !zeigtSichNicht(zustand, ich, wer) ||
  (zustand.friends.gefunden[paar(ich, wer)]?.bis ?? 0) > jetzt() ||
  ausChat(zustand, ich, wer)

/** They are in a room together, have written there under their name, or were recommended. */
const ausChat = (zustand: Zustand, ich: string, wer: string): boolean =>
  chatsMit(zustand, ich).some(([, chat]) => {
    const bekannt = chat.leute.includes(wer) && !anonym(chat, wer)
    if (bekannt && chat.art === 'gruppe') return true
    return chat.nachrichten.some(
      ({ von, empfohlen, beilage }) =>
        (bekannt && von === wer) ||
        empfohlen === wer ||
        (beilage?.art === 'kontakt' && beilage.user_id === wer),
    )
  })
