import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { StyleSheet, Text } from 'react-native'
import { tastaturHoeren } from '@/platform/tastatur'
import { TastaturRaum } from './TastaturRaum'

jest.mock('@/platform/tastatur')
jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ bottom: 24 }) }))

let tastatur: (hoehe: number) => void
jest.mocked(tastaturHoeren).mockImplementation((melden) => {
  tastatur = melden
  return () => undefined
})

const raum = () => {
  const ansicht = screen.getByText('Inhalt').parent
  if (!ansicht) throw new Error('no room')
  return ansicht
}
const platz = () => StyleSheet.flatten(raum().props.style).paddingBottom

test.each([
  { unten: undefined, frei: 300 },
  { unten: 0, frei: 324 },
  { unten: 400, frei: 0 },
])('a keyboard of 300 covers $frei of a container $unten above the edge', async ({ unten, frei }) => {
  await render(
    <TastaturRaum unten={unten}>
      <Text>Inhalt</Text>
    </TastaturRaum>,
  )
  await act(() => tastatur(300))
  expect(platz()).toBe(frei)
  await act(() => tastatur(0))
  expect(platz()).toBe(0)
})

test('tells its newest listener after each opening and each change of its own size', async () => {
  jest.useFakeTimers()
  const rufe: string[] = []
  const mit = (name: string) => (
    <TastaturRaum onOffen={() => rufe.push(name)}>
      <Text>Inhalt</Text>
    </TastaturRaum>
  )
  const { rerender, unmount } = await render(mit('alt'))
  await act(() => tastatur(300))
  await rerender(mit('neu'))
  await act(() => jest.advanceTimersByTime(60))
  expect(rufe).toEqual(['neu'])
  await fireEvent(raum(), 'layout')
  await act(() => jest.advanceTimersByTime(60))
  expect(rufe).toEqual(['neu', 'neu'])
  await act(() => tastatur(0))
  await act(() => tastatur(280))
  await unmount()
  jest.runAllTimers()
  expect(rufe).toHaveLength(2)
  jest.useRealTimers()
})
