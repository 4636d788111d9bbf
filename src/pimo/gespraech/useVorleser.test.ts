import { act, renderHook } from '@testing-library/react-native'
import { anhalten, vorlesen } from '@/shell/ton/spieler'
import { useVorleser } from './useVorleser'

jest.mock('@/platform/useFokus')
jest.mock('@/shell/konto/KontoProvider', () => ({ useKonto: () => ({ token: 'a' }) }))
jest.mock('@/shell/ton/spieler')

/** Ends the sound that is heard. */
let ende: () => void = () => undefined
const gelesen = () =>
  jest
    .mocked(vorlesen)
    .mock.calls.map(([, quelle]) => /text=(\w+)/.exec((quelle as { uri: string }).uri)?.[1])

beforeEach(() => {
  jest.mocked(vorlesen).mockReset()
  jest.mocked(vorlesen).mockImplementation(() => new Promise((fertig) => (ende = fertig)))
  jest.mocked(anhalten).mockImplementation(() => ende())
})

test('one text follows the other, and those that wait are forgotten once the member speaks', async () => {
  const { result } = await renderHook(() => useVorleser(true))
  result.current.sagen('eins', 'zwei')
  result.current.sagen('drei')
  expect(gelesen()).toEqual(['eins'])
  await act(async () => ende())
  expect(gelesen()).toEqual(['eins', 'zwei'])
  await act(async () => result.current.still())
  result.current.sagen('vier')
  expect(gelesen()).toEqual(['eins', 'zwei', 'vier'])
})

test('a reply that comes once the voice is off, or the member has left, is not read', async () => {
  const { result, rerender, unmount } = await renderHook(({ an }: { an: boolean }) => useVorleser(an), {
    initialProps: { an: true },
  })
  // The reply still knows the reader of the moment when its answer was sent.
  const { sagen } = result.current
  await rerender({ an: false })
  sagen('eins')
  await rerender({ an: true })
  sagen('zwei')
  await unmount()
  sagen('drei')
  expect(gelesen()).toEqual(['zwei'])
})
