import { renderHook, waitFor } from '@testing-library/react-native'
import { getPendingResultAsync } from 'expo-image-picker'
import { ausShareIntent } from '@/chats/teilen/geteilt'
import { useEmpfang } from './empfang'

jest.mock('expo-image-picker', () => ({ getPendingResultAsync: jest.fn() }))
jest.mock('expo-share-intent', () => ({ useShareIntent: () => ({ hasShareIntent: false }) }))

test('a photo whose app Android ended behind the camera comes back as something to share', async () => {
  jest.mocked(getPendingResultAsync).mockResolvedValue({
    canceled: false,
    assets: [{ uri: 'file:///cache/a.jpeg', type: 'image', width: 4, height: 3 }],
  })
  const nehmen = jest.fn()
  await renderHook(() => useEmpfang(nehmen))
  await waitFor(() => expect(nehmen).toHaveBeenCalledTimes(1))
  expect(ausShareIntent(nehmen.mock.calls[0][0])?.dateien).toEqual([
    { uri: 'file:///cache/a.jpeg', name: 'foto_0.jpg', mime: 'image/jpeg' },
  ])
})
