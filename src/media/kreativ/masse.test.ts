import { spracheSetzen } from '@/shell/texte'
import { rahmenMass, uhrZeiger } from './formen'
import { infoText, lookNachbar } from './masse'

test.each([
  ['14:35', 77.5, 210],
  ['um 9.05 Uhr', 272.5, 30],
  ['', 305, 60],
])('the hands at "%s"', (text, h, m) => expect(uhrZeiger(text)).toEqual({ h, m }))

test.each([
  ['original', -1, 'film'],
  ['film', 1, 'original'],
  ['', 1, 'warm'],
  ['unbekannt', 1, 'warm'],
])('from %s by %d', (jetzt, schritt, ziel) =>
  expect(lookNachbar(['warm', 'film'], jetzt, schritt)).toBe(ziel),
)

test('a frame leaves its corners inside its borders', () => {
  const mass = rahmenMass({ farbe: '#fff', breite: 0.02, unten: 0.1, eck: 0.2 }, 300, 400)
  expect(mass).toMatchObject({ rand: 6, unten: 36, eck: 60, balken: 0 })
  expect(mass.pos).toEqual([
    [6, 6],
    [234, 6],
    [6, 304],
    [234, 304],
  ])
})

test('an info sticker speaks the language of its maker', async () => {
  await spracheSetzen('de')
  const moment = new Date(2027, 2, 5, 9, 7)
  expect(['uhr', 'datum', 'wochentag', 'x'].map((art) => infoText(art, moment))).toEqual([
    '09:07',
    '5. März 2027',
    'Freitag',
    '',
  ])
})
