import { fireEvent, render, screen } from '@testing-library/react-native'
import { Sprachwahl } from './Sprachwahl'

test('shows German for an unknown code, and reports only a language that is new', async () => {
  const setzen = jest.fn()
  await render(<Sprachwahl wert="xx" setzen={setzen} />)
  const oeffnen = () => fireEvent.press(screen.getByRole('button', { name: 'Sprache: Deutsch' }))

  await oeffnen()
  await fireEvent.press(screen.getByRole('radio', { name: /Deutsch/, checked: true }))
  expect(screen.queryByRole('radio')).toBeNull()
  expect(setzen).not.toHaveBeenCalled()

  await oeffnen()
  await fireEvent.press(screen.getByRole('radio', { name: /Italiano/ }))
  expect(setzen.mock.calls).toEqual([['it']])
})
