import { act, renderHook, waitFor } from '@testing-library/react-native'
import { useGemerkte } from './useGemerkte'

jest.mock('@/platform/speicher/speicher')
let mockIch = 'lea'
jest.mock('@/shell/konto/KontoProvider', () => ({ useKonto: () => ({ me: { id: mockIch } }) }))

async function als(wer: string) {
  mockIch = wer
  const { result } = await renderHook(useGemerkte)
  return result
}

test('whoever signs in next on this device finds nothing kept, and the former all of it again', async () => {
  const lea = await als('lea')
  await act(async () => lea.current.merken('aareschwumm'))
  const noah = await als('noah')
  await act(async () => noah.current.merken('jassabend'))
  expect(noah.current.gemerkte).toEqual(['jassabend'])
  const wieder = await als('lea')
  await waitFor(() => expect(wieder.current.gemerkte).toEqual(['aareschwumm']))
})
