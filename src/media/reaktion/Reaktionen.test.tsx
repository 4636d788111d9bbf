import { fireEvent, render, screen } from '@testing-library/react-native'
import { Reaktionen } from './Reaktionen'

test('chips show an emoji or a picture, a count from two on, and what is new to this version as a smiley', async () => {
  const onTipp = jest.fn()
  const liste = [
    { emoji: '👩🏽‍⚕️', n: 1, meine: false },
    { emoji: 'pimo_hallo', n: 2, meine: true },
    { emoji: 'pimo_morgen', n: 3, meine: false },
  ]
  await render(<Reaktionen liste={liste} onTipp={onTipp} />)
  screen.getByText('👩🏽‍⚕️')
  screen.getByText('🙂')
  expect(screen.getAllByText(/^\d+$/).map(({ props }) => props.children)).toEqual([2, 3])
  await fireEvent.press(screen.getByRole('checkbox', { checked: true }))
  expect(onTipp).toHaveBeenCalledWith('pimo_hallo')
})
