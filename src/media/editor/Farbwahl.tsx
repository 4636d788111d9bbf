import { StyleSheet, View } from 'react-native'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { FARBEN } from '../overlay/farben'

interface Props {
  farbe: string
  onWahl: (farbe: string) => void
}

export const Farbwahl = ({ farbe, onWahl }: Props) => (
  <View role="radiogroup" style={stil.reihe}>
    {FARBEN.map((eine, i) => (
      <Tippflaeche
        key={eine}
        role="radio"
        aria-label={t('ew.farbe_n', 'Farbe {n}', { n: i + 1 })}
        aria-checked={eine === farbe}
        onPress={() => onWahl(eine)}
        style={[stil.ring, eine === farbe && { borderColor: F.korall }]}
      >
        <View style={[stil.punkt, { backgroundColor: eine }]} />
      </Tippflaeche>
    ))}
  </View>
)

const stil = StyleSheet.create({
  reihe: { flexDirection: 'row', justifyContent: 'center', gap: 10, paddingVertical: 4 },
  ring: { padding: 3, borderWidth: 2.5, borderColor: 'transparent', borderRadius: 99 },
  punkt: { width: 28, height: 28, borderWidth: 1, borderColor: 'rgba(255,255,255,.5)', borderRadius: 14 },
})
