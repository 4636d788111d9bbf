import { focusManager, notifyManager, QueryClientProvider } from '@tanstack/react-query'
import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { AppState } from 'react-native'
import { ApiFehler } from './ApiFehler'
import { abfragen } from './abfragen'
import { api } from './api'
import { leitung } from './leitung'
import { useAendern } from './useAendern'
import { useDaten } from './useDaten'

jest.mock('./api', () => ({ api: jest.fn() }))
jest.mock('../konto/KontoProvider', () => ({ useKonto: () => ({ token: 'geheim' }) }))
jest.mock('@/platform/useFokus')

notifyManager.setScheduler(queueMicrotask)

/** Calls wait until the test answers them, in any order. */
function backend() {
  const offen: {
    weg: string
    antworten: (daten: unknown) => Promise<void>
    scheitern: (status?: number) => Promise<void>
  }[] = []
  jest.mocked(api).mockImplementation(
    (weg) =>
      new Promise((fertig, gescheitert) => {
        offen.push({
          weg,
          antworten: (daten) => act(async () => fertig(daten)),
          scheitern: (status = 500) => act(async () => gescheitert(new ApiFehler(status, 'Kaputt'))),
        })
      }),
  )
  return offen
}

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={abfragen}>{children}</QueryClientProvider>
)
const lesen = (weg = '/a', alle?: number) =>
  renderHook(({ weg }: { weg: string }) => useDaten<string>(weg, { alle }), {
    wrapper,
    initialProps: { weg },
  })

afterEach(() => abfragen.clear())

test('a reply for another record never shows, however late it comes', async () => {
  const offen = backend()
  const { result, rerender } = await lesen('/a')
  await rerender({ weg: '/b' })
  await offen[1]?.antworten('b')
  await offen[0]?.antworten('a')
  expect(offen.map(({ weg }) => weg)).toEqual(['/a', '/b'])
  expect(result.current.daten).toBe('b')
})

test('who shares a record reads it in their own way, whoever has loaded it', async () => {
  const offen = backend()
  await lesen('/a')
  await offen[0]?.antworten({})
  const ganz = (antwort: { alle?: string[] }) => ({ alle: antwort.alle ?? [] })
  const { result } = await renderHook(() => useDaten('/a', { lesen: ganz }), { wrapper })
  expect(result.current.daten).toEqual({ alle: [] })
})

test('a load asked for later wins; a failed one keeps the record and tells why', async () => {
  const offen = backend()
  const { result } = await lesen()
  await offen[0]?.antworten('alt')
  await act(async () => void result.current.neuLaden())
  await act(async () => void result.current.neuLaden())
  await offen[2]?.antworten('neu')
  await offen[1]?.antworten('überholt')
  expect(result.current.daten).toBe('neu')

  await act(async () => void result.current.neuLaden())
  await offen[3]?.scheitern()
  expect(result.current).toMatchObject({ daten: 'neu', fehler: 'Kaputt', status: 500 })
})

test('what a dead line has kept away comes once that is back, and nothing else again', async () => {
  const offen = backend()
  const { result } = await lesen('/a')
  await lesen('/b')
  await offen[0]?.scheitern(0)
  await offen[1]?.scheitern(500)
  await act(async () => {
    leitung.steht(false)
    leitung.steht(true)
  })
  expect(offen.map(({ weg }) => weg)).toEqual(['/a', '/b', '/a'])
  await offen[2]?.antworten('da')
  expect(result.current).toMatchObject({ daten: 'da', fehler: '' })
})

test('a message stays while the load is tried again, and not for another record', async () => {
  const offen = backend()
  const { result, rerender } = await lesen('/a')
  await offen[0]?.scheitern()
  await act(async () => void result.current.neuLaden())
  expect(result.current).toMatchObject({ laedt: false, fehler: 'Kaputt' })
  await rerender({ weg: '/b' })
  expect(result.current).toMatchObject({ laedt: true, fehler: '' })
})

test('a poll waits for the one before it, and never undoes a change made meanwhile', async () => {
  jest.useFakeTimers()
  const offen = backend()
  const { result, unmount } = await lesen('/a', 1000)
  await offen[0]?.antworten('alt')
  await act(async () => jest.advanceTimersByTime(3500))
  expect(offen).toHaveLength(2)
  await act(() => result.current.ersetzen(() => 'geändert'))
  await offen[1]?.antworten('alt')
  expect(result.current.daten).toBe('geändert')
  await unmount()
  jest.useRealTimers()
})

test('out of sight polls rest; back in the app each record of the screen loads once', async () => {
  jest.useFakeTimers()
  const hoerer = jest.spyOn(AppState, 'addEventListener')
  const offen = backend()
  const { unmount } = await lesen('/a', 1000)
  const stilles = await lesen('/b')
  for (const eines of offen) await eines.antworten('da')
  await act(async () => focusManager.setFocused(false))
  await act(async () => jest.advanceTimersByTime(60_000))
  expect(offen).toHaveLength(2)
  await act(async () => {
    focusManager.setFocused(true)
    for (const [, melden] of hoerer.mock.calls) melden('active')
  })
  expect(offen.map(({ weg }) => weg).toSorted()).toEqual(['/a', '/a', '/b', '/b'])
  await unmount()
  await stilles.unmount()
  jest.useRealTimers()
})

test('quick changes to one record all last; one that fails is taken back alone', async () => {
  const offen = backend()
  const { result } = await renderHook(() => useAendern(useDaten<string>('/a')), { wrapper })
  await offen[0]?.antworten('')
  const anhaengen = (zeichen: string) =>
    act(async () => {
      result.current.aendern(
        (stand) => api<string>(stand + zeichen, 'PUT'),
        (stand) => stand + zeichen,
      )
    })
  await anhaengen('x')
  await anhaengen('y')
  await anhaengen('z')
  expect(result.current.stand).toBe('xyz')

  await offen[1]?.antworten('x')
  await offen[2]?.scheitern()
  expect(result.current).toMatchObject({ stand: 'xz', fehler: 'Kaputt' })
  expect(offen.map(({ weg }) => weg)).toEqual(['/a', 'x', 'xy', 'xz'])
  await offen[3]?.antworten('xz')
  expect(result.current).toMatchObject({ stand: 'xz', speichert: false, gespeichert: true })
})
