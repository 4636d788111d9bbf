import { ApiFehler } from '@/shell/daten/ApiFehler'
import { aufNachrichtWarten } from './aufNachrichtWarten'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/** Waits for a message; each answer of the back end takes `dauer` milliseconds. */
function warten(antwort: () => string, dauer = 0) {
  const ende: string[] = []
  const fragen = jest.fn(async () => {
    await new Promise((fertig) => setTimeout(fertig, dauer))
    return { stand: antwort() }
  })
  const stoppen = aufNachrichtWarten({
    fragen,
    pause: 1000,
    bestaetigt: () => ende.push('bestaetigt'),
    gescheitert: (grund) => ende.push(grund),
  })
  return { ende, fragen, stoppen }
}

test('one question at a time, until the message is there', async () => {
  let stand = 'offen'
  const { ende, fragen } = warten(() => stand, 5000)
  await jest.advanceTimersByTimeAsync(5900)
  expect(fragen).toHaveBeenCalledTimes(1)
  stand = 'bestaetigt'
  await jest.advanceTimersByTimeAsync(60_000)
  expect([ende, fragen.mock.calls.length]).toEqual([['bestaetigt'], 1])
})

test('once stopped, an answer on its way changes nothing', async () => {
  const { ende, fragen, stoppen } = warten(() => 'bestaetigt', 500)
  await jest.advanceTimersByTimeAsync(1200)
  stoppen()
  await jest.advanceTimersByTimeAsync(60_000)
  expect([ende, fragen.mock.calls.length]).toEqual([[], 1])
})

test.each([
  ['offen', 'Die Zeit ist abgelaufen — bitte nochmals beginnen.'],
  ['bestaetigt', 'bestaetigt'],
])('after ten minutes the answer %s ends the wait', async (letzte, erwartet) => {
  const { ende } = warten(() => (Date.now() < spaet ? 'offen' : letzte))
  const spaet = Date.now() + 600_000
  await jest.advanceTimersByTimeAsync(599_000)
  expect(ende).toEqual([])
  await jest.advanceTimersByTimeAsync(60_000)
  expect(ende).toEqual([erwartet])
})

test('a refused order ends the wait, a lost connection only delays its end', async () => {
  const abgelehnt = warten(() => 'abgelehnt')
  let da = false
  const getrennt = warten(() => {
    if (!da) throw new ApiFehler(0, 'Keine Verbindung')
    return 'bestaetigt'
  })
  const verboten = warten(() => {
    throw new ApiFehler(400, 'Falsch')
  })
  await jest.advanceTimersByTimeAsync(10_000)
  expect([getrennt.ende, verboten.ende]).toEqual([[], ['Falsch']])
  da = true
  await jest.advanceTimersByTimeAsync(1000)
  expect(abgelehnt.ende).toEqual(['Die Zeit ist abgelaufen — bitte nochmals beginnen.'])
  expect(getrennt.ende).toEqual(['bestaetigt'])
})
