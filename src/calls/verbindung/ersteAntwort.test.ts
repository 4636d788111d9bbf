import { ersteAntwort } from './ersteAntwort'

beforeEach(() => void jest.useFakeTimers())
afterEach(() => void jest.useRealTimers())

const nie = () => new Promise<string>(() => undefined)
const nach = (ms: number, wort: string) => new Promise<string>((fertig) => setTimeout(() => fertig(wort), ms))

test.each([
  ['a reply that never comes costs three seconds', [nie, () => nach(100, 'zweite')], 3100, 'zweite', 2],
  ['a slow line is still heard', [() => nach(5000, 'erste'), nie], 5000, 'erste', 2],
  ['a dead one is given up', [nie, nie, nie], 9000, 'Keine Verbindung', 3],
])('%s', async (_, antworten, ms, ergebnis, fragen) => {
  const signale: AbortSignal[] = []
  let gesagt = ''
  ersteAntwort((abbruch) => {
    const antwort = antworten[signale.push(abbruch) - 1]
    return antwort ? antwort() : nie()
  }).then(
    (wort) => {
      gesagt = wort
    },
    (grund: Error) => {
      gesagt = grund.message
    },
  )
  await jest.advanceTimersByTimeAsync(ms - 1)
  expect(gesagt).toBe('')
  await jest.advanceTimersByTimeAsync(1)
  expect(gesagt).toContain(ergebnis)
  expect([signale.length, signale.every(({ aborted }) => aborted)]).toEqual([fragen, true])
})
