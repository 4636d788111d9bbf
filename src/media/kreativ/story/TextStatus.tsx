import { StyleSheet, Text, View } from 'react-native'
import { SCHRIFT, statusmass } from './masse'
import type { Textstatus } from './typen'

/** A status that is nothing but text, as large as its length allows. */
export const TextStatus = ({ ts }: { ts: Textstatus }) => (
  <View style={[stil.karte, { backgroundColor: ts.hintergrund ?? '#7c3aed' }]}>
    <Text
      style={[
        stil.text,
        statusmass(ts.text),
        { fontFamily: SCHRIFT[ts.schrift ?? 'klar'], fontWeight: ts.schrift === 'fett' ? '900' : '700' },
      ]}
    >
      {ts.text}
    </Text>
  </View>
)

const stil = StyleSheet.create({
  karte: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  text: { color: '#fff', textAlign: 'center' },
})
