import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Rollreihe } from '@/shell/kit/Rollreihe'
import { ABSTAND, RAND } from '@/shell/masse'

/** Chips side by side, as many as there are. */
export const Reihe = ({ children }: { children: ReactNode }) => (
  <Rollreihe style={stil.reihe} contentContainerStyle={stil.chips}>
    {children}
  </Rollreihe>
)

const stil = StyleSheet.create({
  reihe: { flexGrow: 0 },
  chips: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.s, paddingHorizontal: RAND },
})
