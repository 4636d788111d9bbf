import { StyleSheet, Text, View } from 'react-native'
import { F, R } from '../thema'

export function Badge({ text, farbe = F.minze }: { text: string; farbe?: string }) {
  return (
    <View style={[stil.badge, { backgroundColor: farbe }]}>
      <Text style={stil.text}>{text}</Text>
    </View>
  )
}

const stil = StyleSheet.create({
  badge: { alignSelf: 'flex-start', paddingVertical: 3, paddingHorizontal: 9, borderRadius: R.pille },
  text: { color: '#0b2a1a', fontSize: 12, fontWeight: '700' },
})
