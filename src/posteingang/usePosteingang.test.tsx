import { notifyManager, QueryClientProvider } from '@tanstack/react-query'
import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import type { Posteingang } from '@/chats/zeile/typen'
import { ApiFehler } from '@/shell/daten/ApiFehler'
import { abfragen } from '@/shell/daten/abfragen'
import { api } from '@/shell/daten/api'
import { usePosteingang } from './usePosteingang'

jest.mock('@/shell/daten/api', () => ({ api: jest.fn() }))
jest.mock('@/shell/konto/token', () => ({ tokenLesen: async () => 'geheim' }))
jest.mock('@/shell/konto/KontoProvider', () => ({ useKonto: () => ({ token: 'geheim' }) }))
jest.mock('@/platform/useFokus')
jest.mock('expo-router', () => ({ useIsFocused: () => true }))

notifyManager.setScheduler(queueMicrotask)

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={abfragen}>{children}</QueryClientProvider>
)
const eingang = (ungelesen: number): Posteingang => ({
  chats: [],
  anfragen: [],
  ungelesen,
  ungelesen_je: {},
})

/** The inbox on a screen, with how often it was drawn; `takt` lets the next poll come. */
async function schirm() {
  jest.useFakeTimers()
  let gezeichnet = 0
  const { result } = await renderHook(
    () => {
      gezeichnet++
      return usePosteingang()
    },
    { wrapper },
  )
  const takt = () => act(async () => jest.advanceTimersByTimeAsync(20_000))
  await act(async () => jest.advanceTimersByTimeAsync(0))
  return { result, takt, gezeichnet: () => gezeichnet }
}

afterEach(() => {
  abfragen.clear()
  jest.useRealTimers()
})

test('a poll that brings nothing new draws nothing', async () => {
  jest.mocked(api).mockImplementation(async () => eingang(1))
  const { result, takt, gezeichnet } = await schirm()
  const [abrufe, bisher] = [jest.mocked(api).mock.calls.length, gezeichnet()]
  await takt()
  expect(jest.mocked(api).mock.calls.length).toBe(abrufe + 1)
  expect(gezeichnet()).toBe(bisher)
  expect(result.current.eingang?.ungelesen).toBe(1)
})

test('a first load that fails shows an empty inbox and why; the next one mends both', async () => {
  jest.mocked(api).mockRejectedValue(new ApiFehler(0, 'Keine Verbindung'))
  const { result, takt } = await schirm()
  expect(result.current).toMatchObject({ ladefehler: 'Keine Verbindung', eingang: { ungelesen: 0 } })
  jest.mocked(api).mockImplementation(async () => eingang(2))
  await takt()
  expect(result.current).toMatchObject({ ladefehler: '', eingang: { ungelesen: 2 } })
})

test('thanks outlive the load that follows the deed, and go with the next', async () => {
  jest.mocked(api).mockImplementation(async () => eingang(1))
  const { result, takt } = await schirm()
  await act(() => result.current.tun(async () => 'Danke'))
  expect(result.current.dank).toBe('Danke')
  await takt()
  expect(result.current.dank).toBe('')
})

test.each([
  ['leaves the inbox alone', 409, 0],
  ['loads the inbox when its object is gone', 404, 1],
])('a deed that fails tells why and %s', async (_, status, geladen) => {
  jest.mocked(api).mockImplementation(async () => eingang(1))
  const { result } = await schirm()
  const abrufe = jest.mocked(api).mock.calls.length
  await act(() => result.current.tun(() => Promise.reject(new ApiFehler(status, 'Schon angenommen'))))
  expect(result.current.fehler).toBe('Schon angenommen')
  expect(jest.mocked(api).mock.calls.length).toBe(abrufe + geladen)
})
