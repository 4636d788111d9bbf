import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { ABSTAND } from '../../masse'
import { Farbverlauf } from '../bild/Farbverlauf'
import { Icon, type IconName } from '../Icon'
import { Schrift } from '../Schrift'

interface Props {
  icon: IconName
  titel: string
  text?: string
  /** The one button that leads on from here. */
  children?: ReactNode
}

/** Stands where nothing is yet, and says why. */
export const Leer = ({ icon, titel, text, children }: Props) => (
  <View style={stil.leer}>
    <View style={stil.scheibe}>
      <Farbverlauf />
      <Icon name={icon} size={44} color="#fff" />
    </View>
    <Schrift role="heading" aria-level={2} groesse={18} staerke={700} style={stil.mitte}>
      {titel}
    </Schrift>
    {text ? (
      <Schrift farbe="nebel" style={[stil.mitte, stil.text]}>
        {text}
      </Schrift>
    ) : null}
    {children}
  </View>
)

const stil = StyleSheet.create({
  leer: {
    alignItems: 'center',
    gap: ABSTAND.m,
    paddingHorizontal: ABSTAND.xxl,
    paddingVertical: ABSTAND.xxl + ABSTAND.l,
  },
  scheibe: { width: 96, height: 96, alignItems: 'center', justifyContent: 'center' },
  mitte: { textAlign: 'center' },
  text: { maxWidth: 420 },
})
