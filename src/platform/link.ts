import { openBrowserAsync } from 'expo-web-browser'
import { Linking } from 'react-native'

const egal = () => undefined

/** Makes words in a text a link, which opens in the browser or in the app that handles it. */
export const linkImText = (ziel: string): object => ({
  role: 'link',
  suppressHighlighting: true,
  onPress: () => Linking.openURL(ziel).catch(egal),
})

/** Makes a button a link, which opens above the app. */
export const linkKarte = (ziel: string): object => ({
  role: 'link',
  onPress: () => openBrowserAsync(ziel).catch(egal),
})

/** Makes words in a text a button. TalkBack reaches nothing within a text but links. */
export const knopfImText: object = { role: 'link', suppressHighlighting: true }
