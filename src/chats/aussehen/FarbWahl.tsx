import { StyleSheet, View } from 'react-native'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { F } from '@/shell/thema'
import type { Farbe } from '@/shell/typen'
import { farbName } from './farbName'
import { HexFeld } from './HexFeld'
import { Muster, MusterWahl } from './Muster'

interface Props {
  /** What the colour is for. */
  name: string
  /** That stands above it already. */
  ohneTitel?: boolean
  optionen: readonly Farbe[]
  wert: string
  onWahl: (id: string) => void
  /** Of the option without a colour of its own; the accent, unless it is that which is chosen. */
  standardFarbe?: string
  /** The member may mix one of their own. */
  mitHex?: boolean
  nameFuer?: (id: string) => string
}

export function FarbWahl(props: Props) {
  const { name, ohneTitel, optionen, wert, onWahl } = props
  const { standardFarbe = F.korall, mitHex = true, nameFuer = farbName } = props
  return (
    <View style={stil.block}>
      {ohneTitel ? null : <Schrift staerke={700}>{name}</Schrift>}
      <Muster name={name}>
        {optionen.map(({ id, farbe = standardFarbe }) => (
          <MusterWahl key={id} name={nameFuer(id)} an={id === wert} onPress={() => onWahl(id)}>
            <View style={[stil.ring, id === wert && { borderColor: F.milch }]}>
              <View style={[stil.punkt, { backgroundColor: farbe }]} />
            </View>
          </MusterWahl>
        ))}
      </Muster>
      {mitHex ? <HexFeld wert={wert} onFertig={onWahl} /> : null}
    </View>
  )
}

const stil = StyleSheet.create({
  block: { gap: ABSTAND.m },
  ring: { padding: 2, borderWidth: 3, borderColor: 'transparent', borderRadius: 25 },
  punkt: { width: 40, height: 40, borderRadius: 20 },
})
