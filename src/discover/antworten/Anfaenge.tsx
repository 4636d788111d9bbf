import { StyleSheet, View } from 'react-native'
import { Wahl } from '@/shell/kit/feld/Wahl'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { F } from '@/shell/thema'

interface Props {
  texte: readonly string[]
  gewaehlt: string
  /** Below each text. */
  unter?: string
  onWahl: (text: string) => void
}

/** Sentences to take over. */
export const Anfaenge = ({ texte, gewaehlt, unter, onWahl }: Props) =>
  texte.length > 0 && (
    <View role="radiogroup" style={stil.reihe}>
      {texte.map((text) => (
        <Wahl
          key={text}
          rolle="radio"
          an={text === gewaehlt}
          onPress={() => onWahl(text)}
          style={[
            stil.satz,
            { backgroundColor: F.nacht, borderColor: text === gewaehlt ? F.korall : F.linie },
          ]}
        >
          <Schrift art="neben">{text}</Schrift>
          {unter ? (
            <Schrift art="klein" farbe="nebel">
              {unter}
            </Schrift>
          ) : null}
        </Wahl>
      ))}
    </View>
  )

const stil = StyleSheet.create({
  reihe: { gap: ABSTAND.s },
  satz: { padding: ABSTAND.m, borderWidth: 1.5, borderRadius: 14, gap: 2 },
})
