import type { ReactNode } from 'react'
import { View } from 'react-native'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'

/** A question of a form, above what answers it. */
export const Frage = ({ titel, children }: { titel: string; children: ReactNode }) => (
  <View style={{ gap: ABSTAND.s }}>
    <Schrift art="neben" staerke={600}>
      {titel}
    </Schrift>
    {children}
  </View>
)
