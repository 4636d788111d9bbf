import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

/** Each an `Einstellung`; the last needs no mark. */
export const Zeilen = ({ children }: { children: ReactNode }) => (
  <View style={stil.gruppe}>
    <View style={stil.zeilen}>{children}</View>
  </View>
)

const stil = StyleSheet.create({
  // Whichever row comes last: its line lies just beyond the edge.
  gruppe: { overflow: 'hidden', marginVertical: -8, marginHorizontal: -4, paddingHorizontal: 4 },
  zeilen: { marginBottom: -1 },
})
