import { act, render } from '@testing-library/react-native'
import { FrageHost } from './FrageHost'
import { fragen } from './frage'
import { MeldenHost } from './MeldenHost'
import { meldenWaehlen } from './melden'

jest.mock('./Gefragt', () => ({ Gefragt: () => null }))
jest.mock('./MeldenBlatt', () => ({ MeldenBlatt: () => null }))
let mockToken = 'lea'
jest.mock('../konto/KontoProvider', () => ({ useKonto: () => ({ token: mockToken }) }))

/** New ones each time: the same would not be drawn again. */
const beide = () => (
  <>
    <FrageHost />
    <MeldenHost />
  </>
)

test('what one member was asked ends with their sign-in: the next one answers nothing of it', async () => {
  const { rerender } = await render(beide())
  let gefragt: Promise<unknown> | undefined
  await act(async () => {
    gefragt = Promise.all([
      fragen({ titel: 'Mia auch blockieren?', knoepfe: [{ wahl: 'ja', titel: 'Ja' }] }),
      fragen({ titel: 'Nochmals senden?', knoepfe: [{ wahl: 'ja', titel: 'Ja' }] }),
      meldenWaehlen('Mia melden'),
    ])
  })
  mockToken = ''
  await rerender(beide())
  expect(await gefragt).toEqual([null, null, null])
})
