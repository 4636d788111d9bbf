import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { Seite } from './Seite'

jest.mock('@/platform/bewegung/Bewegt', () => ({ Bewegt: ({ children }: { children: unknown }) => children }))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const neuLaden = jest.fn(async () => undefined)

const seite = (daten?: string[], fehler = '') => (
  <Seite daten={{ daten, fehler, neuLaden }} leer={(namen) => !namen.length && <Text>Niemand</Text>}>
    {(namen) => namen.map((name) => <Text key={name}>{name}</Text>)}
  </Seite>
)

test('a record that takes its time shows as shapes, then as what it holds', async () => {
  const { rerender } = await render(seite())
  expect(screen.queryByRole('progressbar')).toBeNull()
  await act(() => jest.advanceTimersByTime(400))
  expect(screen.getByRole('progressbar')).toBeOnTheScreen()
  await rerender(seite(['Mia']))
  expect(screen.queryByRole('progressbar')).toBeNull()
  expect(screen.getByText('Mia')).toBeOnTheScreen()
  await rerender(seite([]))
  expect(screen.getByText('Niemand')).toBeOnTheScreen()
})

test.each([
  { da: undefined, name: 'the first load' },
  { da: ['Mia'], name: 'a later one, whose record stays' },
])('a failure of $name says so and can be tried again', async ({ da }) => {
  await render(seite(da, 'Keine Verbindung'))
  expect(screen.getByText('Keine Verbindung')).toBeOnTheScreen()
  expect(screen.queryAllByText('Mia')).toHaveLength(da ? 1 : 0)
  await fireEvent.press(screen.getByRole('button', { name: 'Erneut versuchen' }))
  expect(neuLaden).toHaveBeenCalled()
})

test('what is gone says so, and offers no new try', async () => {
  const weg = { daten: undefined, fehler: 'Nicht mehr da', status: 404, neuLaden }
  await render(<Seite daten={weg}>{() => null}</Seite>)
  expect(screen.getByText('Nicht mehr da')).toBeOnTheScreen()
  expect(screen.queryByRole('button')).toBeNull()
})

test('a deed that failed keeps its message, which loading again would not help', async () => {
  await render(<Seite fehler="Nicht gespeichert">{null}</Seite>)
  expect(screen.getByText('Nicht gespeichert')).toBeOnTheScreen()
  expect(screen.queryByRole('button')).toBeNull()
})
