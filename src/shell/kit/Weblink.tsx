import { type ExternalPathString, Link } from 'expo-router'
import { StyleSheet } from 'react-native'
import { webadresse } from '../daten/adresse'

/** Words in a text that lead to a page of the service's website. */
export const Weblink = ({ weg, text }: { weg: string; text: string }) => (
  <Link
    href={webadresse(weg) as ExternalPathString}
    target="_blank"
    // The text around may answer to a tap itself.
    onPress={(druck) => druck.stopPropagation()}
    style={stil.link}
  >
    {text}
  </Link>
)

const stil = StyleSheet.create({
  link: { textDecorationLine: 'underline' },
})
