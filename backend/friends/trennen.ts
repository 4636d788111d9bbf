import { chatsMit, zuZweit } from '../chats/chat'
import { erlebnisVon } from '../chats/themenchat'
import type { Chat } from '../chats/typen'
import { verbergen, verborgen } from '../chats/wer'
import { eventchatAngleichen } from '../experiences/eventchat'
import { nurLesen } from '../lager/beobachten'
import { personVergessen } from '../mitteilungen/personVergessen'
import { getrennteHinaus } from '../rooms/runden/verlassen'
import type { Zustand } from '../zustand'
import { beenden } from './freundschaft'

/**
 * What a block ends: chats and requests between the two are gone on both sides, and in larger company what each has
 * written is gone for the other. Of an event or a room that one of them leads, the other is out.
 */
export function trennen(zustand: Zustand, wer: string, wen: string): void {
  beenden(zustand, wer, wen)
  personVergessen(zustand, wer, wen)
  personVergessen(zustand, wen, wer)
  for (const [von, vor] of [
    [wer, wen],
    [wen, wer],
  ] as const) {
    // Also where the author has left since.
    for (const chat of gesellschaften(zustand, vor)) {
      if (verborgen(zustand, chat, von, vor)) verbergen(chat, von, vor)
    }
  }
  for (const chat of gesellschaften(zustand, wer)) {
    if (chat.art === 'gruppe') getrennteHinaus(zustand, chat)
    const erlebnis = chat.art === 'event' && zustand.experiences.erlebnisse[erlebnisVon(chat)]
    if (erlebnis) eventchatAngleichen(zustand, erlebnisVon(chat), erlebnis)
  }
}

const gesellschaften = (zustand: Zustand, wer: string): Chat[] =>
  chatsMit(zustand, wer).flatMap(([id, chat]) => (zuZweit(chat) ? [] : (zustand.chats.chats[id] ?? [])))

/** The same for an account that became one with another: whom either had blocked, the other may have been close to. */
export function alleTrennen(zustand: Zustand, ich: string): void {
  for (const [wer, welche] of Object.entries(nurLesen(zustand.chats.blockiert))) {
    for (const wen of Object.keys(welche)) if (wer === ich || wen === ich) trennen(zustand, wer, wen)
  }
}
