import type { KameraGesendet, Kameraziele } from '../typen'
import { abschnitte, type Empfaengerliste, empfaengerVon, zieleVon } from './empfaenger'
import { allesDa, bericht, dank, type Kamerapost, nochmalAn } from './ergebnis'

const freund = (user_id: string, name: string) => ({ user_id, name, foto: null, snap: true })
const LISTE: Empfaengerliste = {
  freunde: [
    freund('7', 'Noah'),
    freund('3', 'Mia'),
    freund('5', 'Ben'),
    { ...freund('9', 'Lia'), snap: false },
  ],
  gruppen: [{ id: '7', name: 'Wandern' }],
  beste: ['5', 'weg'],
  zuletzt: ['5', '3'],
}

test('everybody stands in the list once, and a search finds friends and groups', () => {
  const namen = (suche: string) => abschnitte(LISTE, suche).map(({ leute }) => leute.map(({ name }) => name))
  expect(namen('')).toEqual([['Ben'], ['Mia'], ['Wandern'], ['Noah', 'Lia']])
  expect(namen(' A ')).toEqual([['Noah', 'Mia', 'Lia', 'Wandern']])
})

test.each<[string, string[], boolean, Partial<Kameraziele>]>([
  ['a snap', ['freund:7', 'gruppe:7'], true, { freunde: ['7'], gruppen: ['7'], snap: true, sekunden: 10 }],
  ['a photo', ['freund:3'], false, { freunde: ['3'], gruppen: [], snap: false, sekunden: 0 }],
  ['the story alone', [], true, { freunde: [], gruppen: [], snap: false, sekunden: 0 }],
])('%s is for those that were chosen', (_was, schluessel, alsSnap, ziele) => {
  const gewaehlt = empfaengerVon(LISTE).filter((einer) => schluessel.includes(einer.schluessel))
  expect(zieleVon({ gewaehlt, story: true, alsSnap, sekunden: 10 })).toMatchObject({ ...ziele, story: true })
})

const post = (ziele: Partial<Kameraziele>, antwort?: Partial<KameraGesendet>): Kamerapost => ({
  id: 'eins',
  reihe: 'kamera',
  am: 0,
  ruf: { weg: '' },
  bild: {
    ziele: {
      freunde: [],
      gruppen: [],
      story: false,
      sichtbarkeit: 'freunde',
      snap: true,
      sekunden: 5,
      ...ziele,
    },
    namen: { 'freund:7': 'Noah', 'freund:3': 'Mia', 'gruppe:7': 'Wandern' },
  },
  antwort,
})
const ok = { ok: true }

test.each([
  [post({ story: true }, { story: ok }), 'Gesendet.'],
  [post({ freunde: ['7'], story: true }, { freunde: { 7: ok }, story: ok }), 'Gesendet an Noah ✓'],
  [post({ freunde: ['7'], gruppen: ['7'] }, { freunde: { 7: ok }, gruppen: { 7: ok } }), 'Gesendet an 2 ✓'],
  [post({ freunde: ['7'] }), 'Gesendet an Noah ✓'],
])('after a success the member reads to whom it went', (eine, worte) => {
  expect([allesDa(eine), dank(eine)]).toEqual([true, worte])
})

test('a target counts with its own entry alone', () => {
  const antwort = { freunde: { 3: { ok: false, fehler: 'Nur an Freunde.' } }, gruppen: { 7: ok } }
  const eine = post({ freunde: ['7', '3'], gruppen: ['7'] }, antwort)
  expect(allesDa(eine)).toBe(false)
  expect(bericht(eine)).toBe('✓ Noah\n✕ Mia — Nur an Freunde.\n✓ Wandern')
  // Those who have it would get it twice.
  const nochmal = nochmalAn({ ...eine, angekommen: true }).felder?.ziele
  expect(JSON.parse(String(nochmal))).toMatchObject({ freunde: ['3'], gruppen: [], story: false })
})
