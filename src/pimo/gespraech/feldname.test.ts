import { spracheSetzen } from '@/shell/texte'
import type { Verstanden } from '../typen'
import { feldName, gespraechWertText } from './feldname'

beforeAll(() => spracheSetzen('de'))

test.each<[Verstanden, string]>([
  [{ feld: 'smoking', wert: 'gelegentlich' }, 'Rauchen: gelegentlich'],
  [{ feld: 'interests', wert: ['reisen', 'kochen'] }, 'Interessen: Reisen, Kochen'],
  [{ feld: 'personality.spontan_planend', wert: 4 }, 'Eher spontan – eher planend: 4 von 5'],
  [{ feld: 'personality.conflict_style', wert: 'abwarten' }, 'Bei Konflikten: abwarten'],
  [{ feld: 'personality.neu_hier', wert: 4 }, 'neu hier: 4 von 5'],
  [{ feld: 'goal', wert: 'eigenes:Tanzen' }, 'Ich suche: eigenes:Tanzen'],
  [{ feld: 'wishes', wert: 'eigene:Ein Haus am See' }, 'Wünsche: Ein Haus am See'],
  [{ feld: 'notes.wichtig', wert: 'nein' }, 'Merke ich mir: nein'],
])('%j reads "%s"', (verstanden, text) => {
  expect(`${feldName(verstanden.feld)}: ${gespraechWertText(verstanden)}`).toBe(text)
})
