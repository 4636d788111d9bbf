import { StyleSheet, Text } from 'react-native'
import { F, R } from '../thema'
import { Verlauf } from './Verlauf'
import { Wahl } from './Wahl'

interface Props {
  text: string
  an?: boolean
  onPress?: () => void
}

export function Chip({ text, an = false, onPress }: Props) {
  return (
    <Wahl
      an={an}
      onPress={onPress}
      style={[stil.chip, !an && { backgroundColor: F.nacht, borderColor: F.linie }]}
    >
      {an && <Verlauf rand={1} />}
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
