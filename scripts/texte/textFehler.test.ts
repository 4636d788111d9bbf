import { deutschFehler, uebersetzungFehler } from './textFehler'

test.each([
  ['Schliessen', []],
  ['Schließen', ['schreibt ß statt ss']],
  [' ', ['ist leer']],
])('German %p: %p', (text, fehler) => {
  expect(deutschFehler(text)).toEqual(fehler)
})

test.each([
  ['{n} von {max} Bildern', '{max} images, dont {n}', []],
  ['{n} von {n}', '{n}', ['hat andere Platzhalter']],
  ["Bis 50'000, um 19:00", 'À 19:00, jusqu’à 50 000', []],
  ['144 oder 143', '144 ou 142', ['nennt andere Zahlen']],
  ['🔒 Höchstens 1× am Tag', 'Au plus 1x par jour', ['hat andere Zeichen']],
  ['Gastgeber: ', 'Hôte :', ['hat andere Leerzeichen am Rand']],
  ['Ja', '', ['ist leer']],
])('%p as %p: %p', (deutsch, text, fehler) => {
  expect(uebersetzungFehler(deutsch, text)).toEqual(fehler)
})
