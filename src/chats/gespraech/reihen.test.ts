import type { ChatAnruf, Nachricht } from '../typen'
import { reihen } from './reihen'

/** A server time, given as one on this device's clock. */
const am = (tag: number, stunde: number, minute = 0) =>
  new Date(2027, 2, tag, stunde, minute).toISOString().slice(0, 19).replace('T', ' ')

const nachricht = (at: string, text: string): Nachricht => ({ id: 1, at, von_mir: true, text })
const anruf = (at: string, id: string): ChatAnruf => ({
  id,
  at,
  richtung: 'raus',
  status: '',
  dauer_s: 0,
  video: false,
  verpasst: false,
})

const kurz = (alle: ReturnType<typeof reihen>) =>
  alle.map((eine) => ('tag' in eine ? '—' : (eine.anruf?.id ?? eine.text)))

test('a day begins at midnight on the device, with a call too', () => {
  const nachrichten = [
    nachricht(am(27, 23, 59), 'a'),
    nachricht(am(28, 0, 0), 'b'),
    nachricht(am(28, 23, 59), 'c'),
    nachricht(am(30, 9), 'd'),
  ]
  expect(kurz(reihen({ nachrichten }, [anruf(am(29, 8), 'x')]))).toEqual([
    '—',
    'a',
    '—',
    'b',
    'c',
    '—',
    'x',
    '—',
    'd',
  ])
})

test('a call stands before a message of the same second, and those after the last word at the end', () => {
  const nachrichten = [nachricht(am(27, 10), 'a'), nachricht(am(27, 11), 'b')]
  const anrufe = [anruf(am(27, 11), 'x'), anruf(am(27, 12), 'y'), anruf(am(27, 13), 'z')]
  expect(kurz(reihen({ nachrichten }, anrufe))).toEqual(['—', 'a', 'x', 'b', 'y', 'z'])
})

test('at the edge of a page neither a day begins nor does a call stand that belongs to the next', () => {
  const nachrichten = [nachricht(am(27, 10), 'a'), nachricht(am(28, 9), 'b')]
  const anrufe = [anruf(am(26, 9), 'x'), anruf(am(28, 8), 'y'), anruf(am(28, 10), 'z')]
  const zeigen = (rand: { frueher?: boolean; spaeter?: boolean }) =>
    kurz(reihen({ nachrichten, ...rand }, anrufe))
  expect(zeigen({ frueher: true })).toEqual(['a', '—', 'y', 'b', 'z'])
  expect(zeigen({ spaeter: true })).toEqual(['—', 'x', '—', 'a', '—', 'y', 'b'])
})
