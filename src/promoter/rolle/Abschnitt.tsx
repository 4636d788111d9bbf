import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { F } from '@/shell/thema'

/** One thing that the role card offers, under a line. */
export const Abschnitt = ({ titel, children }: { titel?: string; children: ReactNode }) => (
  <View style={[stil.abschnitt, { borderTopColor: F.linie }]}>
    {titel ? (
      <Schrift role="heading" aria-level={3} staerke={700}>
        {titel}
      </Schrift>
    ) : null}
    {children}
  </View>
)

const stil = StyleSheet.create({
  abschnitt: { alignItems: 'flex-start', gap: ABSTAND.s, paddingTop: ABSTAND.m, borderTopWidth: 1 },
})
