import { getMediaLibraryPermissionsAsync, requestMediaLibraryPermissionsAsync } from 'expo-image-picker'
import { galerieZugriff } from './galerieZugriff'

jest.mock('expo-image-picker', () => ({
  getMediaLibraryPermissionsAsync: jest.fn(),
  requestMediaLibraryPermissionsAsync: jest.fn(),
}))

const stand = (granted: boolean, canAskAgain = true) =>
  ({ granted, canAskAgain }) as Awaited<ReturnType<typeof getMediaLibraryPermissionsAsync>>

test.each([
  ['granted before', stand(true), stand(false), true, 0],
  ['not decided, then granted', stand(false), stand(true), true, 1],
  ['not decided, then refused', stand(false), stand(false), false, 1],
  ['refused for good', stand(false, false), stand(true), false, 0],
])('%s', async (_, bisher, antwort, granted, gefragt) => {
  jest.clearAllMocks()
  jest.mocked(getMediaLibraryPermissionsAsync).mockResolvedValue(bisher)
  jest.mocked(requestMediaLibraryPermissionsAsync).mockResolvedValue(antwort)
  expect(await galerieZugriff()).toEqual({ granted })
  expect(requestMediaLibraryPermissionsAsync).toHaveBeenCalledTimes(gefragt)
})

test('a phone that cannot answer counts as a no', async () => {
  jest.mocked(getMediaLibraryPermissionsAsync).mockRejectedValue(new Error('Kein Bildwähler'))
  expect(await galerieZugriff()).toEqual({ granted: false })
})
