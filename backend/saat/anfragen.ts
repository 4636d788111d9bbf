import type { Anfrage } from '../chats/typen'
import { jetzt } from '../uhr'

const MINUTE = 60_000

/** Who would like to write to whom; `vor` is how many minutes ago they asked. */
const ANFRAGEN: (Pick<Anfrage, 'von' | 'an' | 'raum' | 'text'> & { vor: number })[] = [
  { von: 'samuel', an: 'lea', raum: 'wandern', vor: 25 },
  {
    von: 'chiara',
    an: 'noah',
    vor: 90,
    text: 'Hoi Noah, Mia hat mir von eurem Schwimmtreff erzählt. Darf ich am Donnerstag mitkommen?',
  },
  {
    von: 'beat',
    an: 'noah',
    vor: 200,
    text: 'Hallo, schöner Mann! Mit Bitcoin verdiene ich 900 Franken am Tag. Schreib mir auf Telegram, ich zeige dir wie.',
  },
  { von: 'lea', an: 'ruth', vor: 300, text: 'Grüezi Ruth, suchen Sie noch jemanden zum Jassen?' },
  { von: 'jonas', an: 'mia', vor: 60, text: 'Bist du die Mia aus dem Interrail-Vortrag?' },
]

export const demoAnfragen = (): Record<string, Anfrage> =>
  Object.fromEntries(
    ANFRAGEN.map(({ vor, ...anfrage }) => {
      const id = `${anfrage.von}-${anfrage.an}`
      return [id, { id, ...anfrage, at: jetzt() - vor * MINUTE, stand: 'offen' }]
    }),
  )
