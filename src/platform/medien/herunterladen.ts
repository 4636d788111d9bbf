import { openBrowserAsync } from 'expo-web-browser'

/** The browser above the app keeps the file where the member finds it. */
export async function herunterladen(adresse: string): Promise<void> {
  await openBrowserAsync(adresse)
}
