import { abrufen } from './abrufen'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/** A line on which a piece of the reply comes at each of these seconds, and then nothing more. */
function leitung(...sekunden: number[]) {
  global.fetch = jest.fn(async (_, { signal }: RequestInit) => {
    const body = new ReadableStream({
      start(strom) {
        sekunden.forEach((s, i) => {
          setTimeout(() => {
            strom.enqueue(new TextEncoder().encode(`${i}`))
            if (i === 3) strom.close()
          }, s * 1000)
        })
        signal?.addEventListener('abort', () => strom.error(new Error('Zeit')))
      },
    })
    return { body } as Response
  }) as typeof fetch
}

test.each([
  ['slow, but alive', [15, 30, 45, 60], '0123'],
  ['dead after a while', [1, 2], 'Zeit'],
])('a line that is %s', async (_, sekunden, ergebnis) => {
  leitung(...sekunden)
  const antwort = abrufen('/', { method: 'GET' }).then(
    ([, text]) => text,
    ({ message }: Error) => message,
  )
  await jest.advanceTimersByTimeAsync(61_000)
  expect(await antwort).toBe(ergebnis)
})
