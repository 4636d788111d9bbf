import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { ABSTAND, RAND } from '@/shell/masse'

/** Chips side by side, as many as there are. */
export const Reihe = ({ children }: { children: ReactNode }) => (
  <ScrollView
    tabIndex={-1}
    horizontal
    showsHorizontalScrollIndicator={false}
    style={stil.reihe}
    contentContainerStyle={stil.chips}
  >
    {children}
  </ScrollView>
)

const stil = StyleSheet.create({
  reihe: { flexGrow: 0 },
  chips: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.s, paddingHorizontal: RAND },
})
