import { StyleSheet, Text } from 'react-native'
import { F, R } from '../../thema'
import { Farbverlauf } from '../bild/Farbverlauf'
import { Wahl, type WahlProps } from './Wahl'

interface Props extends Pick<WahlProps, 'onPress' | 'rolle'> {
  text: string
  an?: boolean
}

export function Chip({ text, an = false, ...wahl }: Props) {
  return (
    <Wahl an={an} {...wahl} style={[stil.chip, !an && { backgroundColor: F.nacht, borderColor: F.linie }]}>
      {an && <Farbverlauf rand={1} />}
      <Text style={[stil.text, { color: an ? '#fff' : F.nebel }]}>{text}</Text>
    </Wahl>
  )
}

const stil = StyleSheet.create({
  chip: {
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderRadius: R.pille,
    borderWidth: 1,
    borderColor: 'transparent',
  },
  text: { fontSize: 14, fontWeight: '600' },
})
