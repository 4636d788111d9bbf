import { serverZeit } from '../../src/shell/schreibweise/serverZeit'
import { sichtbarkeitSetzen } from '../chats/deckname'
import { schreiben } from '../chats/nachricht'
import type { Chat } from '../chats/typen'
import { ankreuzen } from '../rooms/angekreuzt'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { schwimmzeit } from './erlebnisse'

const MINUTE = 60_000
const STUNDE = 60 * MINUTE

/** What the demo members talk about in larger company; all of them have read it. */
export function demoRunden(zustand: Zustand): void {
  for (const runde of runden()) {
    // Long after the others' demo data: they may have left.
    if (runde.leute.every((wer) => zustand.mitglieder[wer])) rundeAnlegen(zustand, runde)
  }
}

export function rundeAnlegen(zustand: Zustand, angaben: Runde): void {
  const nun = jetzt()
  const { vor, worte, stumm = [], verdeckt = [], ...runde } = angaben
  const chat: Chat = { ...runde, seit: nun - 20 * 24 * STUNDE, nachrichten: [], fixiert: [], je: {} }
  worte.forEach(([von, text], i) => {
    schreiben(zustand, chat, von, { text, at: nun - vor + (i + 1 - worte.length) * 4 * MINUTE })
  })
  for (const wer of chat.leute) {
    chat.je[wer] = {
      gelesen: chat.nachrichten.at(-1)?.id,
      ...(stumm.includes(wer) && { stummBis: Number.MAX_SAFE_INTEGER }),
    }
  }
  zustand.chats.chats[chat.id] = chat
  const hier = zustand.chats.chats[chat.id] ?? chat
  for (const wer of chat.leute) if (chat.raum) ankreuzen(zustand, wer, chat.raum)
  for (const wer of verdeckt) sichtbarkeitSetzen(zustand, hier, wer, true)
}

interface Runde extends Pick<Chat, 'id' | 'art' | 'leute' | 'name' | 'raum' | 'region' | 'start'> {
  /** How long ago the last word was. */
  vor: number
  worte: [string, string][]
  /** Who wants to hear nothing of it. */
  stumm?: string[]
  /** Who writes under an alias. */
  verdeckt?: string[]
}

const runden = (): Runde[] => [
  {
    id: 'wandern',
    art: 'thema',
    leute: ['lea', 'luca', 'samuel', 'ruth', 'nina', 'tim', 'jan', 'celine', 'stefan'],
    name: 'Wandern',
    raum: 'wandern',
    region: 'Bern',
    vor: 2 * STUNDE,
    worte: [
      ['samuel', 'War am Wochenende jemand am Niesen? Geht der Weg schon?'],
      ['ruth', 'Bis zur Mittelstation gut. Weiter oben war es mir zu rutschig.'],
      ['luca', 'Am Niesen liegt oben noch Schnee, nehmt Stöcke mit.'],
    ],
  },
  {
    id: 'thema:velo:Bern',
    art: 'thema',
    leute: ['samuel', 'nina', 'tim', 'celine'],
    name: 'Radfahren',
    raum: 'velo',
    region: 'Bern',
    vor: 5 * STUNDE,
    worte: [
      ['tim', 'Kennt jemand eine flache Runde um den Wohlensee?'],
      ['nina', 'Ja, gegen den Uhrzeigersinn. Dann hast du den Wind im Rücken.'],
      ['celine', 'Und beim Wehr gibt es Glace.'],
    ],
    verdeckt: ['tim'],
  },
  {
    id: 'k_spielabend',
    art: 'gruppe',
    leute: ['lea', 'mia', 'noah', 'elif'],
    name: 'Spielabend am Mittwoch',
    vor: 7 * STUNDE,
    worte: [
      ['noah', 'Mittwoch bei mir, ab sieben. Ich habe ein neues Spiel mit Zügen.'],
      ['elif', 'Bin dabei, komme aber erst um halb acht.'],
      ['lea', 'Ich bringe Limonade.'],
      ['mia', 'Wer bringt das Popcorn?'],
    ],
    stumm: ['lea'],
  },
  {
    id: 'e_aareschwumm',
    art: 'event',
    leute: ['lea', 'noah', 'chiara'],
    name: 'Aareschwumm ab Eichholz',
    start: serverZeit(schwimmzeit()),
    vor: 26 * STUNDE,
    worte: [['lea', 'Treffpunkt ist beim grossen Baum.']],
  },
]
