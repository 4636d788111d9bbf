import { notifyManager, QueryClientProvider } from '@tanstack/react-query'
import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { abfragen } from '../daten/abfragen'
import { api } from '../daten/api'
import { chatsZahlSetzen, useChatsZahl, useStatusZahl } from './chatsZahl'

jest.mock('../daten/api', () => ({ api: jest.fn() }))
jest.mock('../konto/token', () => ({ tokenLesen: async () => 'geheim' }))
jest.mock('../konto/KontoProvider', () => ({ useKonto: () => ({ token: 'geheim' }) }))
jest.mock('@/platform/useFokus')

notifyManager.setScheduler(queueMicrotask)

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={abfragen}>{children}</QueryClientProvider>
)

test('both counts come with one call: every half minute, and failures leave them', async () => {
  jest.useFakeTimers()
  jest.mocked(api).mockResolvedValue({ ungelesen: 3, status_neu: 2 })

  const { result, unmount } = await renderHook(() => [useChatsZahl(), useStatusZahl()], { wrapper })
  await act(() => jest.advanceTimersByTimeAsync(0))
  expect(result.current).toEqual([3, 2])
  expect(api).toHaveBeenCalledTimes(1)

  await act(() => chatsZahlSetzen(1))
  expect(result.current).toEqual([1, 2])

  jest.mocked(api).mockRejectedValueOnce(new Error('offline'))
  await act(() => jest.advanceTimersByTimeAsync(30_000))
  expect(api).toHaveBeenCalledTimes(2)
  expect(result.current).toEqual([1, 2])

  jest.mocked(api).mockResolvedValue({})
  await act(() => jest.advanceTimersByTimeAsync(30_000))
  expect(result.current).toEqual([0, 0])

  await unmount()
  await jest.advanceTimersByTimeAsync(60_000)
  expect(api).toHaveBeenCalledTimes(3)
})
