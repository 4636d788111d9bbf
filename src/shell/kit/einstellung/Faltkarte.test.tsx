import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { Faltkarte } from './Faltkarte'

jest.mock('../../useAnkunft', () => ({ useAnkunft: () => undefined }))

const karte = (wartet?: boolean) => (
  <Faltkarte name="paar" titel="Paar-Geschenk" icon="gift-outline" wartet={wartet}>
    <Text>Stimmt das?</Text>
  </Faltkarte>
)
const tippen = () => fireEvent.press(screen.getByRole('button', { name: /Paar-Geschenk/ }))
const offen = () => screen.queryByText('Stimmt das?') !== null

test('what waits for the member can not be folded away, and stays in sight once it is answered', async () => {
  await render(karte())
  expect(offen()).toBe(false)
  await screen.rerender(karte(true))
  expect(offen()).toBe(true)
  await tippen()
  expect(offen()).toBe(true)
  await screen.rerender(karte())
  expect(offen()).toBe(true)
  await tippen()
  expect(screen.getByRole('button', { expanded: false })).toBeTruthy()
})
