import { serverZeit } from '../../src/shell/schreibweise/serverZeit'
import { hinausgehen, hineinlassen } from '../chats/dabei'
import { sichtbarkeitSetzen } from '../chats/deckname'
import type { Chat } from '../chats/typen'
import { anonym } from '../chats/wer'
import { nurLesen } from '../lager/beobachten'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { istDort } from './sichtbar'
import { mitStand, ohneNamen } from './teilnehmen'
import type { Eines } from './typen'

export const eventchatId = (id: string): string => `e_${id}`

/** The host, and all who have a seat; not those who have parted from it. */
export const alleDabei = (zustand: Zustand, eines: Eines): string[] =>
  [...(eines.gastgeber ? [eines.gastgeber] : []), ...mitStand(eines, 'dabei')].filter((wer) =>
    istDort(zustand, wer, eines),
  )

/**
 * Whoever takes part has it among their chats, and finds back to it there. Who keeps their name to themselves has an
 * alias in it, which stands for them wherever else the others come across them.
 */
export function eventchatAngleichen(zustand: Zustand, id: string, eines: Eines): void {
  const { chats } = zustand.chats
  const { titel, raum, start, seit } = eines
  const dabei = alleDabei(zustand, eines)
  const nummer = eventchatId(id)
  const bisher = nurLesen(chats)[nummer]
  if (!bisher && !dabei.length) return
  const stimmt = (wer: string) => bisher?.leute.includes(wer) && anonym(bisher, wer) === ohneNamen(eines, wer)
  if (bisher?.leute.length === dabei.length && dabei.every(stimmt)) return
  chats[nummer] ??= {
    ...{ id: nummer, art: 'event', name: titel, raum, start: serverZeit(start), seit },
    ...{ leute: [], nachrichten: [], fixiert: [], je: {} },
  }
  const chat = chats[nummer] as Chat
  const leute = zustand.experiences.erlebnisse[id]?.leute ?? {}
  for (const wer of chat.leute) {
    if (dabei.includes(wer)) continue
    hinausgehen(chat, wer)
    if (leute[wer]) leute[wer].getrennt = jetzt()
  }
  for (const wer of dabei) {
    delete leute[wer]?.getrennt
    sichtbarkeitSetzen(zustand, chat, wer, ohneNamen(eines, wer))
    hineinlassen(zustand, chat, wer)
  }
}
