import { StyleSheet, View } from 'react-native'
import { ABSTAND, RAND } from '@/shell/masse'
import { Angebote } from './Angebote'
import { Erlebnisse } from './Erlebnisse'
import { InteressenZeigen } from './InteressenZeigen'

interface Props {
  /** The rooms that the member is in. */
  raeume: readonly string[]
  interessen: boolean
  onInteressen: (an: boolean) => void
  melden: (fehler: string) => void
}

/** What the member's rooms show of them, and what they bring them; without a room there is nothing to choose. */
export function Meldungen({ raeume, interessen, onInteressen, melden }: Props) {
  if (!raeume.length) return null
  // Other rooms bring other switches.
  const drin = raeume.join(' ')
  return (
    <View style={stil.karten}>
      <InteressenZeigen an={interessen} onWechsel={onInteressen} />
      <Angebote key={`angebote ${drin}`} melden={melden} />
      <Erlebnisse key={`erlebnisse ${drin}`} melden={melden} />
    </View>
  )
}

const stil = StyleSheet.create({
  karten: { gap: ABSTAND.m, paddingHorizontal: RAND, paddingVertical: ABSTAND.s },
})
