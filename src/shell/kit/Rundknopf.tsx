import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { F, R } from '../thema'
import { Icon, type IconName } from './Icon'
import { Tippflaeche } from './Tippflaeche'

interface Props {
  icon: IconName
  label: string
  onPress: () => void
  groesse?: number
  iconGroesse?: number
  /** It lies on a picture or on black, whatever the theme. */
  aufBild?: boolean
  disabled?: boolean
  /** It is held, and let go. */
  onLongPress?: () => void
  onPressOut?: () => void
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A round button with a picture; `children` lie on top of it, such as a count. */
export function Rundknopf(props: Props) {
  const { icon, label, groesse = 38, iconGroesse = 20, aufBild, disabled, style, children } = props
  const { onPress, onLongPress, onPressOut } = props
  const backgroundColor = aufBild ? 'rgba(22,10,28,.55)' : F.pflaumeHell
  const masse = { width: groesse, height: groesse, backgroundColor }
  return (
    <Tippflaeche
      role="button"
      aria-label={label}
      disabled={disabled}
      {...{ onPress, onLongPress, onPressOut }}
      style={({ pressed }) => [stil.knopf, masse, style, disabled && stil.blass, pressed && stil.gedrueckt]}
    >
      <Icon name={icon} size={iconGroesse} color={aufBild ? '#fff' : F.milch} />
      {children}
    </Tippflaeche>
  )
}

const stil = StyleSheet.create({
  knopf: { borderRadius: R.pille, alignItems: 'center', justifyContent: 'center' },
  blass: { opacity: 0.4 },
  gedrueckt: { opacity: 0.7 },
})
