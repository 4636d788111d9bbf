import { zuKlein } from './regeln'

const vorgang = (personen: number, status: string, partner_id = 'cafe') =>
  ({ partner_id, personen, status }) as never

test.each([
  ['a table for fewer than take part', [vorgang(3, 'bestaetigt')], [], [{ name: 'Café', personen: 3 }]],
  ['what was cancelled or refused', [vorgang(3, 'storniert')], [vorgang(2, 'abgelehnt')], []],
  ['a second table for the others', [vorgang(3, 'offen')], [vorgang(2, 'angenommen')], []],
  ['a table elsewhere', [vorgang(5, 'offen'), vorgang(2, 'offen', 'kino')], [], []],
])('five take part, and there is %s', (_, buchungen, anfragen, erwartet) => {
  const reservieren = [{ partner_id: 'cafe', name: 'Café', kalender: true, anfrage: true }]
  expect(zuKlein({ belegt: 5, buchungen, anfragen, reservieren })).toEqual(erwartet)
})
