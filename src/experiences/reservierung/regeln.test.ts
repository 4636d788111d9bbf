import { spracheSetzen } from '@/shell/texte'
import { andererTag, nochOffen, zuKlein } from './regeln'

beforeAll(() => spracheSetzen('de'))

const ABEND = { start: '2027-01-05T17:00:00Z', ende: '2027-01-05T20:00:00Z' }

const vorgang = (personen: number, status: string, partner_id = 'cafe', datum = '2027-01-05') =>
  ({ partner_id, partner: 'Café', personen, status, datum, zeit: '19:00' }) as never

test.each([
  ['a table for fewer than take part', [vorgang(3, 'bestaetigt')], [], [{ name: 'Café', personen: 3 }]],
  ['what was cancelled or refused', [vorgang(3, 'storniert')], [vorgang(2, 'abgelehnt')], []],
  ['a second table for the others', [vorgang(3, 'offen')], [vorgang(2, 'angenommen')], []],
  ['a table elsewhere', [vorgang(5, 'offen'), vorgang(2, 'offen', 'kino')], [], []],
])('five take part, and there is %s', (_, buchungen, anfragen, erwartet) => {
  const reservieren = [{ partner_id: 'cafe', name: 'Café', kalender: true, anfrage: true }]
  expect(zuKlein({ ...ABEND, belegt: 5, buchungen, anfragen, reservieren })).toEqual(erwartet)
})

test('a table on another day is none for this evening, and says so', () => {
  const reservieren = [{ partner_id: 'cafe', name: 'Café', kalender: true, anfrage: true }]
  const e = { ...ABEND, reservieren, anfragen: [vorgang(5, 'angenommen', 'cafe', '2027-01-07')] }
  expect(nochOffen(e)).toEqual(reservieren)
  expect(andererTag(e)).toEqual([{ betrieb: 'Café', wann: '07.01.2027 19:00' }])
})
