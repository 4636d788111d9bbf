import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { spracheSetzen } from '../texte'
import { MeldenHost } from './MeldenHost'
import { fotoWaehlen, meldenWaehlen } from './melden'

beforeAll(() => spracheSetzen('de'))

test('without the sheet nobody is asked, and a second question ends the first', async () => {
  expect(await meldenWaehlen('Melden')).toBeNull()
  await render(<MeldenHost />)
  let erste: Promise<string | null> | undefined
  await act(async () => {
    erste = meldenWaehlen('Melden')
    fotoWaehlen(2)
  })
  expect(await erste).toBeNull()
})

test('a picture may be an intimate one; the choice is the answer', async () => {
  await render(<MeldenHost />)
  let antwort: Promise<string | null> | undefined
  await act(async () => {
    antwort = meldenWaehlen('Melden', true)
  })
  expect(await screen.findAllByRole('radio')).toHaveLength(7)
  await fireEvent.press(screen.getByText(/^Intimes Bild/))
  expect(await antwort).toBe('intimbild')

  await act(async () => {
    antwort = fotoWaehlen(3)
  })
  await fireEvent.press(screen.getByText('Bild 2'))
  expect(await antwort).toBe('1')
})
