import { notifyManager, QueryClientProvider } from '@tanstack/react-query'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { abfragen } from '@/shell/daten/abfragen'
import { api } from '@/shell/daten/api'
import { useRaumchat } from './useRaumchat'

jest.mock('@/shell/daten/api', () => ({ api: jest.fn() }))
jest.mock('@/shell/konto/KontoProvider', () => ({ useKonto: () => ({ token: 'geheim' }) }))
jest.mock('@/platform/useFokus')
jest.mock('expo-router', () => ({ useNavigation: () => ({ isFocused: () => true }) }))

notifyManager.setScheduler(queueMicrotask)
afterEach(() => abfragen.clear())

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={abfragen}>{children}</QueryClientProvider>
)
const chat = (...texte: string[]) => ({
  leute: 3,
  nachrichten: texte.map((text, id) => ({
    id,
    text,
    name: 'Mia',
    von_mir: false,
    wann: '2027-01-01 10:00:00',
  })),
})

test('a back end without pages answers with the whole chat, yet only what is new in it is drawn anew', async () => {
  jest.mocked(api).mockResolvedValueOnce(chat('Hoi', 'Wer komt?'))
  const { result } = await renderHook(() => useRaumchat('k_7'), { wrapper })
  const nachrichten = () => result.current.seiten?.nachrichten ?? []
  await waitFor(() => expect(nachrichten()).toHaveLength(2))
  const [erste, zweite] = nachrichten()

  jest.mocked(api).mockResolvedValueOnce(chat('Hoi', 'Wer kommt?', 'Ich'))
  await act(() => result.current.laden())
  expect(nachrichten().map(({ text, at }) => [text, at.length])).toEqual([
    ['Hoi', 19],
    ['Wer kommt?', 19],
    ['Ich', 19],
  ])
  expect(nachrichten()[0]).toBe(erste)
  expect(nachrichten()[1]).not.toBe(zweite)
})
