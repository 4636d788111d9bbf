import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { IconName } from '../Icon'
import { Karte } from '../Karte'

interface Props {
  titel?: string
  icon?: IconName
  /** Each an `Einstellung`; the last needs no mark. */
  children: ReactNode
}

/** Settings that belong together. */
export const Einstellungen = ({ titel, icon, children }: Props) => (
  <Karte titel={titel} icon={icon}>
    <View style={stil.gruppe}>
      <View style={stil.zeilen}>{children}</View>
    </View>
  </Karte>
)

const stil = StyleSheet.create({
  // Whichever row comes last: its line lies just beyond the edge.
  gruppe: { overflow: 'hidden', marginVertical: -8, marginHorizontal: -4, paddingHorizontal: 4 },
  zeilen: { marginBottom: -1 },
})
