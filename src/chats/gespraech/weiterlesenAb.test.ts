import { weiterlesenAb } from './weiterlesenAb'

const zeilen = (n: number, zeile = 'Zeile') => Array(n).fill(zeile).join('\n')
/** A long text without gaps but for one at this place. */
const luecke = (stelle: number) => `${'x'.repeat(stelle)} ${'x'.repeat(999 - stelle)}`

test.each([
  ['800 characters', 'x'.repeat(800), 0],
  ['801 characters', 'x'.repeat(801), 700],
  ['18 lines', zeilen(18), 0],
  ['19 lines', zeilen(19), zeilen(15).length],
  ['a last line that is empty', `${zeilen(18)}\n`, zeilen(15).length],
  ['long lines', zeilen(20, 'x'.repeat(99)), 699],
  ['a gap just before the cut', luecke(650), 650],
  ['a gap right at the cut', luecke(700), 700],
  ['a gap too far before the cut', luecke(640), 700],
  ['no text', undefined, 0],
])('with %s', (_, text, schnitt) => {
  expect(weiterlesenAb(text)).toBe(schnitt)
})

test.each(['😀', 'e\u0301', '👍🏽', '🇨🇭', '👨‍👩‍👧‍👦', '1️⃣'])('%s is never torn apart', (zeichen) => {
  for (let davor = 700 - zeichen.length; davor <= 700; davor++) {
    const schnitt = weiterlesenAb('x'.repeat(davor) + zeichen + 'x'.repeat(200))
    expect(schnitt).toBe(davor + zeichen.length <= 700 ? 700 : davor)
  }
})

test('a character that never ends is cut all the same', () => {
  expect(weiterlesenAb(`x${'\u0301'.repeat(60_000)}`)).toBeGreaterThan(650)
})
