import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { anteile, striche } from './segmente'

interface Props {
  groesse: number
  anzahl?: number
  ungesehen?: number
  children: ReactNode
}

const STRICH = { width: 4.8, height: 3 }

/** A ring around somebody's picture, in as many pieces as they have stories. */
export function SegmentRing({ groesse, anzahl, ungesehen, children }: Props) {
  const teile = anteile(anzahl, ungesehen)
  return (
    <View
      accessible
      role="img"
      aria-label={t('wa.ring_teile', '{n} Status, {u} neu', { n: teile.n, u: teile.neu })}
      style={[stil.mitte, { width: groesse, height: groesse }]}
    >
      {children}
      {striche(groesse, teile).map(({ x, y, drehung, farbe }) => (
        <View
          key={drehung}
          style={[
            stil.strich,
            { left: x - STRICH.width / 2, top: y - STRICH.height / 2, backgroundColor: F[farbe] },
            { transform: [{ rotate: drehung }] },
          ]}
        />
      ))}
    </View>
  )
}

const stil = StyleSheet.create({
  mitte: { alignItems: 'center', justifyContent: 'center' },
  strich: { position: 'absolute', ...STRICH, borderRadius: 1.5 },
})
