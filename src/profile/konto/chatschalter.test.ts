import { type Chatschalter, schalterAn } from './chatschalter'

const STANDS_ON: Chatschalter[] = [
  'link_vorschau',
  'tippt_zeigen',
  'online_zeigen',
  'gemeinsame_freunde_zeigen',
]
const STANDS_OFF: Chatschalter[] = ['read_receipts', 'geburtstag_freunden', 'zodiac_visible']

test.each([...STANDS_ON, ...STANDS_OFF])('%s reads as stored, and before that as it begins', (feld) => {
  expect(schalterAn({}, feld)).toBe(STANDS_ON.includes(feld))
  expect([0, 1, false, true].map((wert) => schalterAn({ [feld]: wert }, feld))).toEqual([
    false,
    true,
    false,
    true,
  ])
  expect(schalterAn(undefined, feld)).toBe(false)
})
