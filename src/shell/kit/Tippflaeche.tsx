import { StyleSheet } from 'react-native'
import { Tippraum, type TippraumProps } from '@/platform/Tippraum'
import { useTipp } from '../einfach/einfach'

export type TippflaecheProps = Omit<TippraumProps, 'mindestens'>

/**
 * A `Pressable` that a finger can't miss: small ones answer beyond their edge, more so in simple mode. It pales
 * while pressed, unless its `style` says what it does instead.
 */
export function Tippflaeche({ style, ...druck }: TippflaecheProps) {
  return (
    <Tippraum
      mindestens={useTipp()}
      {...druck}
      style={typeof style === 'function' ? style : ({ pressed }) => [style, pressed && stil.gedrueckt]}
    />
  )
}

const stil = StyleSheet.create({ gedrueckt: { opacity: 0.7 } })
