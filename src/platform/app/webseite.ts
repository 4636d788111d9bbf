import { openBrowserAsync } from 'expo-web-browser'
import { Linking } from 'react-native'

/** Opens a page over the app, which stays below it. */
export async function webseiteZeigen(adresse: string): Promise<void> {
  await openBrowserAsync(adresse)
}

/** Hands an address to the browser, or to the app that it belongs to. */
export async function webseiteOeffnen(adresse: string): Promise<void> {
  await Linking.openURL(adresse)
}
