import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

/** Choices side by side, which scroll where there are more than fit. */
export const Streifen = ({ rand = 12, children }: { rand?: number; children: ReactNode }) => (
  <ScrollView
    tabIndex={-1}
    horizontal
    keyboardShouldPersistTaps="handled"
    showsHorizontalScrollIndicator={false}
    style={stil.rollen}
    contentContainerStyle={[stil.reihe, { paddingHorizontal: rand }]}
  >
    {children}
  </ScrollView>
)

const stil = StyleSheet.create({
  rollen: { flexGrow: 0, flexShrink: 1 },
  reihe: { alignItems: 'center', gap: 8, paddingVertical: 4 },
})
