import { getMediaLibraryPermissionsAsync, requestMediaLibraryPermissionsAsync } from 'expo-image-picker'

/** Whether the member lets us read the photo library; asks only while the system still lets us. Never fails. */
export async function galerieZugriff(): Promise<{ granted: boolean }> {
  try {
    const bisher = await getMediaLibraryPermissionsAsync()
    const fragen = !bisher.granted && bisher.canAskAgain
    const { granted } = fragen ? await requestMediaLibraryPermissionsAsync() : bisher
    return { granted }
  } catch {
    return { granted: false }
  }
}
