import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ABSTAND, BREITE } from '@/shell/masse'
import { Schreibleiste } from './Schreibleiste'

interface Props extends ComponentProps<typeof Schreibleiste> {
  /** The tab bar lies below. */
  imReiter?: boolean
}

/** The foot of a screen on which one writes to Pimo. */
export function Schreibfuss({ imReiter, ...leiste }: Props) {
  const unten = useSafeAreaInsets().bottom
  return (
    <View style={[stil.fuss, { paddingBottom: (imReiter ? 0 : unten) + ABSTAND.s }]}>
      <Schreibleiste {...leiste} />
    </View>
  )
}

const stil = StyleSheet.create({
  fuss: {
    width: '100%',
    maxWidth: BREITE.formular,
    alignSelf: 'center',
    paddingHorizontal: ABSTAND.m,
    paddingTop: ABSTAND.s,
  },
})
