import { StyleSheet, View } from 'react-native'
import { Schrift } from '../Schrift'

export function Titel({ text, unter }: { text: string; unter?: string }) {
  return (
    <View style={stil.block}>
      <Schrift role="heading" art="titel">
        {text}
      </Schrift>
      {unter && (
        <Schrift art="neben" farbe="nebel">
          {unter}
        </Schrift>
      )}
    </View>
  )
}

const stil = StyleSheet.create({ block: { gap: 4, marginBottom: 6 } })
