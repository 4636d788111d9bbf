import { StyleSheet, Text, View } from 'react-native'
import { F } from '../../thema'

export function Titel({ text, unter }: { text: string; unter?: string }) {
  return (
    <View style={stil.block}>
      <Text role="heading" style={[stil.titel, { color: F.milch }]}>
        {text}
      </Text>
      {unter && <Text style={[stil.unter, { color: F.nebel }]}>{unter}</Text>}
    </View>
  )
}

const stil = StyleSheet.create({
  block: { gap: 4, marginBottom: 6 },
  titel: { fontSize: 28, fontWeight: '800', letterSpacing: -0.6 },
  unter: { fontSize: 14, lineHeight: 20 },
})
