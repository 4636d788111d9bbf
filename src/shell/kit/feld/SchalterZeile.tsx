import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native'
import { sg, useEinfach } from '../../einfach/einfach'
import { F } from '../../thema'
import { Farbverlauf } from '../bild/Farbverlauf'
import { Wahl } from './Wahl'

interface Props {
  label: string
  wert: boolean
  setzen: (wert: boolean) => void
  /** What a screen reader says in place of a long label. */
  name?: string
  style?: StyleProp<ViewStyle>
}

/** A switch and its label; a tap on either turns it. */
export function SchalterZeile({ label, wert, setzen, name = label, style }: Props) {
  const einfach = useEinfach()
  const schrift = { color: F.milch, fontSize: sg(15, einfach), lineHeight: sg(21, einfach) }
  return (
    <Wahl
      rolle="switch"
      an={wert}
      aria-label={name}
      onPress={() => setzen(!wert)}
      style={[stil.zeile, style]}
    >
      <View style={[stil.bahn, { backgroundColor: F.linie }]}>
        {wert && <Farbverlauf />}
        <View style={[stil.knauf, wert && stil.an]} />
      </View>
      <Text style={[stil.label, schrift]}>{label}</Text>
    </Wahl>
  )
}

const stil = StyleSheet.create({
  zeile: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44, paddingVertical: 6 },
  bahn: { width: 48, height: 28, padding: 3, borderRadius: 14 },
  knauf: { width: 22, height: 22, borderRadius: 11, backgroundColor: '#fff' },
  an: { alignSelf: 'flex-end' },
  label: { flex: 1 },
})
