/*
 * Plays the wait for another device against a false back end and a false clock, with no real time
 * passing. `warten` starts a request whose answers take a second each, and hands out three things:
 * what the back end will say (`hier`), what the screen was told (`gehoert`) and the running
 * request. A test changes `hier`, moves the clock on and compares. The times in the tests lean on
 * the pauses in `aufJaWarten`: 6.5 seconds before a question, 9 after a passing failure.
 */
import { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import { aufJaWarten } from './aufJaWarten'

jest.mock('@/shell/daten/api', () => ({ api: jest.fn() }))
// `GERAET` asks for the name as soon as its module loads, so the name must be there before a test
// begins.
jest.mock('@/platform/geraet/geraetename', () => ({ geraetename: () => 'Pixel 9' }))

// The false clock moves `Date.now()` too, and by that the deadline in `aufJaWarten`.
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const FEHLER = (status: number, text = 'Nein') => new ApiFehler(status, text)

/** The back end answers each question as the test says at that time, after a second. */
async function warten() {
  const hier = { stand: { stand: 'offen' } as object, code: { stand: 'offen' } as object, fragen: 0 }
  jest.mocked(api).mockImplementation(async (weg) => {
    if (weg === '/auth/geraet-anfrage') return { anfrage: 'a', gueltig_s: 100 }
    // Whatever is not the code counts as a question, the withdrawal too: a test that withdraws
    // can't go by `fragen`.
    const welche = weg.endsWith('code') ? 'code' : 'stand'
    if (welche === 'stand') hier.fragen++
    await new Promise((fertig) => setTimeout(fertig, 1000))
    // Read after the second, not before it: an answer that a test sets while the call is under way
    // still counts.
    if (hier[welche] instanceof Error) throw hier[welche]
    return hier[welche]
  })
  const gehoert = { zeile: 'Wartet', fehler: '', token: [] as string[] }
  const anfrage = aufJaWarten(
    { nummer: '079', land: 'CH' },
    {
      zeile: (zeile) => void Object.assign(gehoert, { zeile }),
      fehler: (fehler) => void Object.assign(gehoert, { fehler }),
      token: (token) => void gehoert.token.push(token),
    },
  )
  // Lets the first request get its answer, so that `anfrage` is known and the first question is
  // due in 6.5 seconds.
  await jest.advanceTimersByTimeAsync(0)
  return { hier, gehoert, anfrage }
}

test('a yes and the right code at the same time sign in once', async () => {
  const { hier, gehoert, anfrage } = await warten()
  hier.stand = hier.code = { stand: 'angemeldet', token: 't' }
  // The question leaves at 6.5 seconds and the code right behind it, so both answers come at 7.5.
  await jest.advanceTimersByTimeAsync(6500)
  anfrage.code('123456')
  await jest.advanceTimersByTimeAsync(60_000)
  expect([gehoert.token, hier.fragen]).toEqual([['t'], 1])
})

test.each([0, 429, 503])('after a %i it goes on waiting, until its time is over', async (status) => {
  const { hier, gehoert } = await warten()
  hier.stand = FEHLER(status)
  // Questions leave every 10 seconds from 6.5 on. The failure at 97.5 still lies within the 100
  // seconds, the one at 107.5 ends it.
  await jest.advanceTimersByTimeAsync(90_000)
  expect(gehoert).toMatchObject({ fehler: '', zeile: expect.stringContaining('stockt') })
  await jest.advanceTimersByTimeAsync(30_000)
  expect(gehoert).toMatchObject({ fehler: expect.stringContaining('abgelaufen'), zeile: '' })
})

test.each([
  [{ stand: 'abgelehnt' }, 'Nein'],
  [FEHLER(404, 'Weg'), 'Weg'],
])('%p ends it', async (antwort, fehler) => {
  const { hier, gehoert } = await warten()
  hier.stand = antwort
  await jest.advanceTimersByTimeAsync(60_000)
  expect([gehoert.fehler.includes(fehler), gehoert.zeile, hier.fragen]).toEqual([true, '', 1])
})

test.each([
  [400, 'Falsch', true],
  [429, 'Zu viel auf einmal', true],
  [429, 'Zu viele Versuche', false],
])('a code refused with %i "%s": it waits on: %p', async (status, text, weiter) => {
  const { hier, gehoert, anfrage } = await warten()
  hier.code = FEHLER(status, text)
  anfrage.code('123456')
  // The refusal comes after one second, well before the first question: `fragen` stays at 0 if it
  // was the end.
  await jest.advanceTimersByTimeAsync(20_000)
  expect([gehoert.fehler, hier.fragen > 0]).toEqual([text, weiter])
})

test('once left it says nothing more, and is withdrawn', async () => {
  const { hier, gehoert, anfrage } = await warten()
  hier.stand = { stand: 'angemeldet', token: 't' }
  // Half a second before the yes arrives.
  await jest.advanceTimersByTimeAsync(7000)
  anfrage.abbrechen()
  await jest.advanceTimersByTimeAsync(60_000)
  expect(gehoert.token).toEqual([])
  expect(api).toHaveBeenLastCalledWith('/auth/geraet-anfrage/zurueck', 'POST', { anfrage: 'a' })
})
