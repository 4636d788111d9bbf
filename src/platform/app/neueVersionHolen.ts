import { Linking } from 'react-native'

/** Leads to the newer package of the app. */
export const neueVersionHolen = (url: string): Promise<void> => Linking.openURL(url).catch(() => undefined)
