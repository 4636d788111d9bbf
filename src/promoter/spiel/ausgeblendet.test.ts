import { act, renderHook, waitFor } from '@testing-library/react-native'
import { useAus } from './ausgeblendet'

jest.mock('@/platform/speicher/speicher')
let mockIch = ''
jest.mock('@/shell/konto/KontoProvider', () => ({ useKonto: () => ({ me: { id: mockIch } }) }))

test('the card that one member has put away still shows to the next on this device', async () => {
  mockIch = 'lea'
  const { result: lea } = await renderHook(useAus)
  await waitFor(() => expect(lea.current[0]).toBe(false))
  await act(async () => lea.current[1](true))
  expect(lea.current[0]).toBe(true)
  mockIch = 'noah'
  const { result: noah } = await renderHook(useAus)
  await waitFor(() => expect(noah.current[0]).toBe(false))
  mockIch = 'lea'
  expect((await renderHook(useAus)).result.current[0]).toBe(true)
})
