import { Linking } from 'react-native'

/** Makes words in a text a link, which opens in the browser or in the app that handles it. */
export const linkImText = (ziel: string): object => ({
  role: 'link',
  suppressHighlighting: true,
  onPress: () => Linking.openURL(ziel).catch(() => undefined),
})

/** Makes words in a text a button. TalkBack reaches nothing within a text but links. */
export const knopfImText: object = { role: 'link', suppressHighlighting: true }
