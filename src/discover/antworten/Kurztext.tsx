import { StyleSheet, View } from 'react-native'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Schrift } from '@/shell/kit/Schrift'
import { KURZTEXT_MAX } from '../grenzen'

interface Props {
  text: string
  onText: (text: string) => void
  platzhalter: string
  sofort?: boolean
}

/** A few words that go along with a heart. */
export const Kurztext = ({ text, onText, platzhalter, sofort }: Props) => (
  <View>
    <Eingabe
      multiline
      autoFocus={sofort}
      placeholder={platzhalter}
      maxLength={KURZTEXT_MAX}
      value={text}
      onChangeText={onText}
      style={stil.feld}
    />
    <Schrift art="klein" farbe="nebel" style={stil.zahl}>{`${text.length}/${KURZTEXT_MAX}`}</Schrift>
  </View>
)

const stil = StyleSheet.create({
  feld: { minHeight: 76, textAlignVertical: 'top' },
  zahl: { textAlign: 'right', marginTop: 4 },
})
