import { StyleSheet } from 'react-native'
import { ABSTAND, RAND } from '../masse'
import { Schrift } from './Schrift'

/** Names a stretch of the list. */
export const Zwischentitel = ({ text }: { text: string }) => (
  <Schrift role="heading" aria-level={2} art="neben" staerke={700} farbe="nebel" style={stil.titel}>
    {text}
  </Schrift>
)

const stil = StyleSheet.create({
  titel: { paddingHorizontal: RAND, paddingTop: ABSTAND.l, paddingBottom: ABSTAND.s },
})
