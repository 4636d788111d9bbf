import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useEinfach } from '../../einfach/einfach'
import { ABSTAND, BREITE } from '../../masse'
import { F } from '../../thema'

export const kopfhoehe = (einfach: boolean): number => (einfach ? 68 : 56)

/** The header of a chat, in the talk's column. As high whatever it holds: the talk below stays where it is. */
export function Kopfzeile({ children }: { children: ReactNode }) {
  const einfach = useEinfach()
  return (
    <View style={{ borderBottomWidth: 1, borderBottomColor: F.linie }}>
      <View style={[stil.zeile, { height: kopfhoehe(einfach), gap: einfach ? 0 : ABSTAND.xs }]}>
        {children}
      </View>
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
