import { schreiben } from '../chats/nachricht'
import type { Chat } from '../chats/typen'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { demoAnfragen } from './anfragen'
import { demostimmen } from './stimmen'

const MINUTE = 60_000
const TAG = 24 * 60 * MINUTE

/** What the demo members have told each other so far. */
export function demoChats(zustand: Zustand): void {
  const { chats } = zustand
  chats.anfragen = demoAnfragen()
  chats.befinden = {
    noah: { vorlage: 'unterwegs', emoji: '🚆' },
    mia: { text: 'Am See bis spät', emoji: '🌊' },
  }
  const nun = jetzt()
  for (const { id, art, raum, vor, worte } of GESPRAECHE) {
    const chat: Chat = {
      id,
      leute: id.split('-') as [string, string],
      art,
      raum,
      seit: nun - vor - TAG,
      nachrichten: [],
      fixiert: [],
      je: {},
    }
    chats.chats[id] = chat
    worte.forEach(([von, text], i) => {
      const at = nun - vor + i * 3 * MINUTE
      const nachricht = schreiben(zustand, chat, von, { text, at })
      // The last word of each talk is still to be read.
      const gelesen = at + MINUTE
      if (i < worte.length - 1) Object.assign(nachricht, { zugestellt: gelesen, gelesen, lesenGezeigt: true })
    })
  }
  demostimmen(zustand)
}

/** Each is named after the two who talk; `vor` is how long ago it began. */
const GESPRAECHE: {
  id: string
  art: Chat['art']
  raum?: string
  vor: number
  worte: [string, string][]
}[] = [
  {
    id: 'lea-noah',
    art: 'match',
    vor: 40 * MINUTE,
    worte: [
      ['noah', 'Hoi Lea! Dein Foto vom Oeschinensee — warst du zu Fuss oben?'],
      ['lea', 'Ja, zu Fuss rauf und mit müden Knien wieder runter 😅'],
      ['noah', 'Respekt. Ich nehme hinunter immer die Bahn.'],
      ['lea', 'Das sage ich nächstes Mal auch. Und du, eher Berg oder See?'],
      ['noah', 'See. Am liebsten abends in der Aare, wenn es warm genug ist.'],
    ],
  },
  {
    id: 'lea-mia',
    art: 'freund',
    vor: 5 * 60 * MINUTE,
    worte: [
      ['mia', 'Kommst du am Samstag mit auf den Markt?'],
      ['lea', 'Gern! Neun Uhr beim Brunnen?'],
      ['mia', 'Perfekt. Ich bringe Kaffee mit ☕️'],
    ],
  },
  {
    id: 'luca-lea',
    art: 'raum',
    raum: 'wandern',
    vor: 3 * TAG,
    worte: [
      ['luca', 'Buongiorno! Come stai?'],
      ['luca', 'Danke für den Tipp mit der Hütte!'],
      ['lea', 'Sehr gern. Nehmt die Stirnlampen mit.'],
    ],
  },
  { id: 'noah-mia', art: 'freund', vor: 9 * TAG, worte: [['noah', 'Alles Gute zum Geburtstag! 🎉']] },
  { id: 'elif-lea', art: 'match', vor: 2 * TAG, worte: [] },
]
