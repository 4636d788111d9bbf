import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Rollreihe } from '@/shell/kit/Rollreihe'

/** Choices side by side, which scroll where there are more than fit. */
export const Streifen = ({ rand = 12, children }: { rand?: number; children: ReactNode }) => (
  <Rollreihe
    keyboardShouldPersistTaps="handled"
    style={stil.rollen}
    contentContainerStyle={[stil.reihe, { paddingHorizontal: rand }]}
  >
    {children}
  </Rollreihe>
)

const stil = StyleSheet.create({
  rollen: { flexGrow: 0, flexShrink: 1 },
  reihe: { alignItems: 'center', gap: 8, paddingVertical: 4 },
})
