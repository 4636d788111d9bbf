import { anteile, striche } from './segmente'

const farben = (anzahl: unknown, ungesehen?: unknown) =>
  striche(56, anteile(anzahl, ungesehen)).map(({ farbe }) => farbe)

test.each([
  [1, 84],
  [undefined, 84],
  [3, 78],
  [21, 42],
  [22, 84],
  [40, 84],
])('a ring of %s stories has %i dashes', (anzahl, n) => expect(farben(anzahl)).toHaveLength(n))

test('what is seen comes first and is grey, what is new alternates', () => {
  expect([...new Set(farben(3, 1))]).toEqual(['linie', 'korall'])
  expect([...new Set(farben(3, 9))]).toEqual(['korall', 'violett'])
  expect([...new Set(farben(4, 1))]).toEqual(['linie', 'violett'])
  expect([...new Set(farben(5, 0))]).toEqual(['linie'])
})

test('the first dash lies at the top, the others follow clockwise on the circle', () => {
  const [erster, zweiter] = striche(56, anteile(1, 1))
  expect(erster?.x).toBeGreaterThan(28)
  expect(zweiter?.x).toBeGreaterThan(erster?.x ?? 0)
  expect(erster?.y).toBeCloseTo(2, 1)
})
