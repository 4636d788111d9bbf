import { StyleSheet, Text } from 'react-native'
import { F, R } from '../../thema'
import { Farbverlauf } from '../bild/Farbverlauf'
import { Wahl, type WahlProps } from './Wahl'

interface Props extends Pick<WahlProps, 'onPress' | 'rolle'> {
  text: string
  an?: boolean
  gross?: boolean
}

export function Pille({ text, an = false, gross, ...wahl }: Props) {
  return (
    <Wahl
      an={an}
      {...wahl}
      style={[stil.pille, gross && stil.gross, !an && { backgroundColor: F.nacht, borderColor: F.linie }]}
    >
      {an && <Farbverlauf rand={1} />}
      <Text style={[stil.text, gross && stil.textGross, an ? stil.textAn : { color: F.milch }]}>{text}</Text>
    </Wahl>
  )
}

const stil = StyleSheet.create({
  pille: {
    maxWidth: '100%',
    paddingVertical: 11,
    paddingHorizontal: 18,
    borderRadius: R.pille,
    borderWidth: 1,
    borderColor: 'transparent',
  },
  gross: { paddingVertical: 14, paddingHorizontal: 22 },
  text: { fontSize: 15, fontWeight: '600' },
  textGross: { fontSize: 17 },
  textAn: { color: '#fff', fontWeight: '700' },
})
