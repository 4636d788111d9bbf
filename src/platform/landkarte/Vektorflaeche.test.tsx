import { act, render } from '@testing-library/react-native'
import { createRef, type ReactNode } from 'react'
import { Text } from 'react-native'
import type { Vektorkamera, Vektorprops } from './typen'
import { Vektorflaeche } from './Vektorflaeche'

const mockFahrten = jest.fn()
let mockKarte: Record<string, (ereignis?: unknown) => void> = {}

jest.mock('./technik', () => {
  const { useImperativeHandle } = jest.requireActual('react')
  const durch = ({ children }: { children?: ReactNode }) => children ?? null
  return {
    technik: () => ({
      Map: (props: never) => {
        mockKarte = props
        return durch(props)
      },
      Camera: ({ ref }: { ref: never }) => {
        useImperativeHandle(ref, () => ({ jumpTo: mockFahrten, setStop: mockFahrten }))
        return null
      },
      GeoJSONSource: durch,
      RasterSource: durch,
      Marker: durch,
      Layer: ({ id, beforeId }: { id: string; beforeId: string }) => {
        const { Text } = jest.requireActual('react-native')
        return <Text>{`${id} unter ${beforeId}`}</Text>
      },
    }),
  }
})

const props: Vektorprops = {
  name: 'Karte',
  stil: 'stil.json',
  blick: { lat: 46.9, lon: 7.4, z: 9 },
  zoom: [3, 17],
  unter: 'namen',
  waerme: [{ lat: 46.9, lon: 7.4, stufe: 2 }],
  marken: [{ key: 'lea', lat: 46.9, lon: 7.4, versatz: [-20, -40], bild: <Text>Lea</Text> }],
  onSicht: jest.fn(),
  onBewegt: jest.fn(),
  onFehlt: jest.fn(),
  ref: null,
}

test('on a phone layers wait for the style; only what a finger moves counts as moved', async () => {
  const ref = createRef<Vektorkamera>()
  const seite = await render(<Vektorflaeche {...props} ref={ref} />)
  seite.getByText('Lea')
  // The renderer has no camera yet, and would throw.
  ref.current?.fahren({ z: 10 }, 200)
  expect(mockFahrten).not.toHaveBeenCalled()
  expect(seite.queryByText(/unter namen/)).toBeNull()

  await act(() => mockKarte.onDidFinishLoadingStyle?.())
  seite.getByText('velun-wolken-ebene unter namen')
  ref.current?.fahren({ lat: 47, lon: 8, z: 10 }, 200, true)
  expect(mockFahrten).toHaveBeenLastCalledWith({ center: [8, 47], zoom: 10, duration: 200, easing: 'fly' })

  mockKarte.onRegionWillChange?.({ nativeEvent: { userInteraction: false } })
  expect(props.onBewegt).not.toHaveBeenCalled()
  mockKarte.onRegionWillChange?.({ nativeEvent: { userInteraction: true } })
  expect(props.onBewegt).toHaveBeenCalled()
  mockKarte.onRegionDidChange?.({ nativeEvent: { bounds: [5, 45, 10, 48], zoom: 8.5 } })
  expect(props.onSicht).toHaveBeenLastCalledWith({ w: 5, s: 45, e: 10, n: 48, z: 8.5 })
})

test('a style that never comes gives way to the map of pictures; a late fault does not', async () => {
  await render(<Vektorflaeche {...props} />)
  await act(() => mockKarte.onDidFailLoadingMap?.())
  expect(props.onFehlt).toHaveBeenCalledTimes(1)
  await act(() => mockKarte.onDidFinishLoadingStyle?.())
  await act(() => mockKarte.onDidFailLoadingMap?.())
  expect(props.onFehlt).toHaveBeenCalledTimes(1)
})
