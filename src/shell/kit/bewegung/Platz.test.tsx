import { act, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { Platz } from './Platz'

test('what leaves stays in sight until its room has closed', async () => {
  jest.useFakeTimers()
  const meldung = <Text>Gespeichert.</Text>
  const { rerender } = await render(<Platz>{meldung}</Platz>)
  await rerender(<Platz>{null}</Platz>)
  expect(screen.getByText('Gespeichert.')).toBeTruthy()
  await act(async () => jest.advanceTimersByTime(200))
  expect(screen.queryByText('Gespeichert.')).toBeNull()
  await rerender(<Platz>{meldung}</Platz>)
  expect(screen.getByText('Gespeichert.')).toBeTruthy()
  jest.useRealTimers()
})
