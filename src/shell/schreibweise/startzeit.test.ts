import { startIso, uhrzeit, vorschlag } from './startzeit'

test.each([
  ['2027-03-05T10:00', 5, '11:00'],
  ['2027-03-05T10:01', 5, '11:15'],
  ['2027-03-05T22:50', 6, '00:00'],
  ['2027-03-05T23:50', 6, '01:00'],
])('at %s a call is suggested for the %ith at %s', (jetzt, tag, zeit) => {
  const start = vorschlag(new Date(jetzt))
  expect([start.getDate(), uhrzeit(start)]).toEqual([tag, zeit])
})

test.each([
  ['7:30', '07:30'],
  [' 07:30 ', '07:30'],
  ['7.30', '07:30'],
  ['730', undefined],
  ['24:00', undefined],
  ['12:60', undefined],
])('%j is the time %s', (text, zeit) => {
  const start = startIso(new Date(2027, 2, 5), text)
  expect(start && uhrzeit(new Date(start))).toBe(zeit)
})
