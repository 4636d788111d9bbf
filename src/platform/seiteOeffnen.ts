import { openBrowserAsync } from 'expo-web-browser'

/** Opens a page of the web above the app. */
export const seiteOeffnen = (ziel: string): Promise<unknown> => openBrowserAsync(ziel)
