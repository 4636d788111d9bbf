import { fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { spracheSetzen } from '../../texte'
import { Landwahl } from './Landwahl'

beforeAll(() => spracheSetzen('de'))

function Probe() {
  const [land, setLand] = useState('CH')
  return <Landwahl wert={land} setzen={setLand} />
}

const suchen = (text: string) => fireEvent.changeText(screen.getByPlaceholderText('Land suchen …'), text)

test('a country found by search joins the others until one of them is chosen', async () => {
  await render(<Probe />)
  const immer = screen.getAllByRole('radio').length
  await suchen(' ')
  expect(screen.queryByText('Kein Land gefunden')).toBeNull()
  await suchen('atlantis')
  screen.getByText('Kein Land gefunden')

  await suchen('norwegen')
  await fireEvent.press(screen.getByText('Norwegen'))
  expect(screen.getAllByRole('radio')).toHaveLength(immer + 1)
  expect(screen.getByRole('radio', { name: 'Norwegen', checked: true })).toBeTruthy()
  await fireEvent.press(screen.getByText('Italien'))
  expect(screen.getAllByRole('radio')).toHaveLength(immer)
  expect(screen.getByRole('radio', { name: 'Italien', checked: true })).toBeTruthy()
})
