import { bereich } from './teilAntwort'

test.each([
  ['', undefined],
  ['bytes=0-', [0, 99]],
  ['bytes=10-19', [10, 19]],
  ['bytes=90-500', [90, 99]],
  ['bytes=-10', [90, 99]],
  ['bytes=100-', 'daneben'],
  ['bytes=20-10', 'daneben'],
  ['zeilen=1-2', undefined],
])('%s', (kopf, teil) => expect(bereich(kopf, 100)).toEqual(teil))
