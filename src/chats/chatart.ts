import type { Ruf } from '@/shell/ausgang/auftrag'
import type { Tat } from './auswahl/moeglich'
import type { Beilagenwahl } from './beilage/wahl'
import type { Fixiert, Nachricht, NachrichtId, NachrichtInfo } from './typen'

/** A text on its way into a chat. */
interface Sendung {
  text: string
  /** The message that it answers. */
  antwort_auf?: NachrichtId
  /** The numbers of those whom it mentions. */
  erwaehnt: number[]
  /** Names it: a second try after a lost reply is no second message. */
  versand: string
}

export type Fuer = 'mich' | 'alle'

/** What a press on a message can lead to. */
export interface Griffe {
  auswaehlen: (nachricht: Nachricht) => void
  reaktionWaehlen: (nachricht: Nachricht) => void
  tun: (tat: Tat, nachricht: Nachricht) => void
}

type Druck = (nachricht: Nachricht, griffe: Griffe) => void

/**
 * What a kind of chat hands to the talk that all of them share. A call puts its result in place by itself, and
 * rejects with what the member is told; where one is missing, the talk doesn't offer it. A new object draws every
 * message again.
 */
export interface Chatart {
  /** The chat's path. */
  weg: string
  /** Several write here: above a message stands who it is from. */
  benannt: boolean
  /** Where only two talk, the other's name. */
  anderer?: string
  /** The call that sends a text; the outbox makes it. */
  senden: (neu: Sendung) => Ruf
  reagieren: (nachricht: Nachricht, emoji: string) => Promise<unknown>
  /** The call that gives a message new words. */
  bearbeiten?: (nachricht: Nachricht, text: string) => Ruf
  loeschen?: {
    /** Asks for whom the messages shall go; undefined when the member lets them be. */
    fragen: (nachrichten: readonly Nachricht[]) => Promise<Fuer | undefined>
    tun: (nachricht: Nachricht, fuer: Fuer) => Promise<unknown>
  }
  /** Answers with thanks to show, if any. */
  melden?: (nachricht: Nachricht, grund: string) => Promise<string>
  markieren?: (nachricht: Nachricht, an: boolean) => Promise<unknown>
  fixieren?: (nachricht: Pick<Fixiert, 'id'>, an: boolean) => Promise<unknown>
  uebersetzen?: (nachricht: Nachricht) => Promise<unknown>
  /** Puts a voice message into writing. */
  abschreiben?: (nachricht: Nachricht) => Promise<unknown>
  info?: (nachricht: Nachricht) => Promise<NachrichtInfo>
  /** Its messages can be passed on to other chats. */
  weiterleiten?: true
  /** The member is typing. */
  tippt?: () => void
  /** Where media go, ending in "/medium"; without it the chat takes text alone. */
  mediumPfad?: string
  /** The chat's path, where it takes attachments, and which ones if not all. */
  beilagen?: { chat: string; nur?: readonly Beilagenwahl[] }
  /** Where voice messages go. */
  sprachPfad?: string
  /** Something has been posted: takes the reply, or loads. */
  angekommen: (antwort?: unknown) => void
  /** What was there has changed: loads it, where news alone would not tell. */
  auffrischen?: () => void
  /** The chat's path, where a message can mention its members. */
  erwaehnenIn?: string
  /** A tap on a message. */
  antippen?: Druck
  /** A long press, with its name for the screen reader. */
  halten: { name: () => string; tun: Druck }
}
