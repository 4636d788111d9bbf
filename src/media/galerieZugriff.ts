import { getMediaLibraryPermissionsAsync, requestMediaLibraryPermissionsAsync } from 'expo-image-picker'

/** Whether the member lets us read the photo library; asks only while the system still lets us. Never fails. */
export async function galerieZugriff(): Promise<{ granted: boolean }> {
  try {
    const bisher = await getMediaLibraryPermissionsAsync()
    const stand = bisher.granted || !bisher.canAskAgain ? bisher : await requestMediaLibraryPermissionsAsync()
    // A selection of photos is enough to pick from.
    return { granted: stand.granted || stand.accessPrivileges === 'limited' }
  } catch {
    return { granted: false }
  }
}
