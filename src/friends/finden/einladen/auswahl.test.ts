import { alleUmschalten, gesuchte } from './auswahl'

const leute = [
  { name: 'Lea Meier', nummer: '+41791111101' },
  { name: 'Noah Meier', nummer: '+41791111102' },
  { name: 'Mia', nummer: '+41795555503' },
]

test.each([
  ['', 3],
  [' meier ', 2],
  ['079 555', 1],
  ['nobody', 0],
])('"%s" finds %i', (suche, anzahl) => {
  expect(gesuchte(leute, suche)).toHaveLength(anzahl)
})

test('choosing all that a search shows leaves the others as they were, both ways', () => {
  const meier = gesuchte(leute, 'Meier')
  const wahl = alleUmschalten(meier, new Set(['+41795555503']))
  expect(wahl.size).toBe(3)
  expect([...alleUmschalten(meier, wahl)]).toEqual(['+41795555503'])
  expect(alleUmschalten(meier, new Set(['+41791111101'])).size).toBe(2)
})
