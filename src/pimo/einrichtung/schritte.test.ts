import type { EinrichtungStand } from '../typen'
import { fortschritt, geschafftAus } from './schritte'

const stand = (jetzt: string, erledigt: string[]): EinrichtungStand => ({
  schritte: ['geburt', 'foto', 'selfie'].map((schritt) => ({
    schritt,
    titel: schritt,
    erledigt: erledigt.includes(schritt),
  })),
  jetzt,
  nr: erledigt.length + 1,
  von: 3,
  fertig: false,
})

test.each([
  [undefined, 'foto', ['geburt'], undefined],
  ['geburt', 'foto', ['geburt'], 'geburt'],
  ['foto', 'foto', ['geburt'], undefined],
  ['selfie', 'foto', ['geburt'], undefined],
  ['email', 'foto', ['geburt'], undefined],
])('remembering %s with %s due praises %4$s', (gemerkt, jetzt, erledigt, geschafft) => {
  expect(geschafftAus(gemerkt, stand(jetzt, erledigt))?.schritt).toBe(geschafft)
})

test('the bar is never empty, and full at the end', () => {
  const bei = (nr: number, fertig = false) => fortschritt({ schritte: [], jetzt: '', nr, von: 8, fertig })
  expect([bei(1), bei(5), bei(8), bei(8, true)]).toEqual([4, 50, 88, 100])
})
