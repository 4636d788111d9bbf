import { fireEvent, render, screen } from '@testing-library/react-native'
import { Tippflaeche } from './Tippflaeche'

test.each([
  {
    art: 'a small button',
    width: 34,
    height: 20,
    dicht: false,
    slop: { left: 5, right: 5, top: 12, bottom: 12 },
  },
  {
    art: 'one of a close row',
    width: 28,
    height: 28,
    dicht: true,
    slop: { left: 0, right: 0, top: 8, bottom: 8 },
  },
  { art: 'a large one', width: 200, height: 48, dicht: false, slop: undefined },
])('$art answers to a finger 44 wide and high', async ({ width, height, dicht, slop }) => {
  await render(<Tippflaeche testID="knopf" dicht={dicht} />)
  const knopf = () => screen.getByTestId('knopf')
  await fireEvent(knopf(), 'layout', { nativeEvent: { layout: { width, height } } })
  expect(knopf().props.hitSlop).toEqual(slop)
})
