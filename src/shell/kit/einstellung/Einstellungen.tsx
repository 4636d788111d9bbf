import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { ABSTAND } from '../../masse'
import type { IconName } from '../Icon'
import { Karte } from '../Karte'
import { Zeilen } from './Zeilen'

interface Props {
  titel?: string
  icon?: IconName
  children: ReactNode
}

/** Settings that belong together. */
export const Einstellungen = ({ titel, icon, children }: Props) => (
  <Karte titel={titel} icon={icon} style={!titel && stil.nurZeilen}>
    <Zeilen>{children}</Zeilen>
  </Karte>
)

// Rows have room of their own above and below.
const stil = StyleSheet.create({ nurZeilen: { paddingVertical: ABSTAND.s } })
