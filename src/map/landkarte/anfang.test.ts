import { aufKarte, aufPunkt } from '../ansicht/ansicht'
import { anfang, anfangsblick, KNOPFSPALTE } from './anfang'

const FREUNDE = [
  { lat: 46.95, lon: 7.45 },
  { lat: 47.05, lon: 8.31 },
  { lat: 46.2, lon: 6.14 },
]

test.each([
  ['three friends', FREUNDE],
  ['nobody, but the country', []],
])('the first view holds %s, and not much more', (_, start) => {
  const [breite, hoehe] = [360, 496]
  const blick = anfangsblick(start, breite, hoehe)
  const ganz = anfang(start, breite, hoehe)
  expect(blick?.z).toBeGreaterThanOrEqual(ganz?.z ?? 99)
  // Between two levels pixels grow with the view.
  const mal = 2 ** ((blick?.z ?? 0) - (ganz?.z ?? 0))
  const ansicht = aufPunkt(blick ?? FREUNDE[0] ?? { lat: 0, lon: 0 }, ganz?.z ?? 0, breite / mal, hoehe / mal)
  for (const punkt of start) {
    const { x, y } = aufKarte(ansicht, punkt)
    expect(x * mal).toBeGreaterThan(49)
    // Nobody stands below the buttons at the right.
    expect(x * mal).toBeLessThan(breite - KNOPFSPALTE - 49)
    expect(y * mal).toBeGreaterThan(49)
    expect(y * mal).toBeLessThan(hoehe - 49)
  }
})
