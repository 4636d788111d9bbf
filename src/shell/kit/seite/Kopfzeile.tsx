import type { ReactNode } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useEinfach } from '../../einfach/einfach'
import { ABSTAND, BREITE } from '../../masse'
import { F } from '../../thema'

/** It holds three lines, which the system's letters may make higher. */
export function useKopfhoehe(): number {
  const einfach = useEinfach()
  return (einfach ? 68 : 56) * Math.max(1, useWindowDimensions().fontScale)
}

/** The header of a chat, in the talk's column. As high whatever it holds: the talk below stays where it is. */
export function Kopfzeile({ children }: { children: ReactNode }) {
  const einfach = useEinfach()
  const height = useKopfhoehe()
  return (
    <View style={{ borderBottomWidth: 1, borderBottomColor: F.linie }}>
      <View style={[stil.zeile, { height, gap: einfach ? 0 : ABSTAND.xs }]}>{children}</View>
    </View>
  )
}

const stil = StyleSheet.create({
  zeile: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    width: '100%',
    maxWidth: BREITE.liste,
    paddingHorizontal: ABSTAND.xs,
  },
})
