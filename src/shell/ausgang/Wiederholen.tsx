import { StyleSheet, View } from 'react-native'
import { Textknopf } from '../kit/Textknopf'
import { t } from '../texte'
import { ausgang } from './ausgang'

interface Props {
  auftraege: readonly string[]
  /** Another try could only be refused. */
  vergeblich?: boolean
}

/** The ways on for what has not got through. */
export const Wiederholen = ({ auftraege, vergeblich }: Props) => (
  <View style={stil.knoepfe}>
    {vergeblich ? null : (
      <Textknopf titel={t('gc.nochmals', 'Nochmals')} onPress={() => auftraege.forEach(ausgang.nochmal)} />
    )}
    <Textknopf titel={t('app.verwerfen', 'Verwerfen')} onPress={() => auftraege.forEach(ausgang.verwerfen)} />
  </View>
)

const stil = StyleSheet.create({ knoepfe: { flexDirection: 'row', gap: 20 } })
