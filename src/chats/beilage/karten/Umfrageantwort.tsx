import { StyleSheet, View } from 'react-native'
import { Wahl } from '@/shell/kit/feld/Wahl'
import { Schrift, type SchriftProps } from '@/shell/kit/Schrift'
import { ABSTAND, TIPP } from '@/shell/masse'
import { R } from '@/shell/thema'

interface Props {
  text: string
  /** The member's own. */
  meine: boolean
  /** Its share in percent, once that shows, and the words for it. */
  ergebnis?: { anteil: number; text: string }
  disabled: boolean
  onPress: () => void
  farben: { schrift?: SchriftProps['farbe']; rand: string; balken: string; grund?: string }
}

/** One answer of a poll, on a bar as long as its share. */
export const Umfrageantwort = ({ text, meine, ergebnis, disabled, onPress, farben }: Props) => (
  <Wahl
    rolle="radio"
    an={meine}
    disabled={disabled}
    onPress={onPress}
    style={[stil.antwort, { borderColor: farben.rand, backgroundColor: farben.grund }]}
  >
    {ergebnis ? (
      <View style={[stil.balken, { width: `${ergebnis.anteil}%`, backgroundColor: farben.balken }]} />
    ) : null}
    <Schrift staerke={meine ? 700 : 400} farbe={farben.schrift} style={stil.text}>
      {text}
    </Schrift>
    {ergebnis ? (
      <Schrift art="neben" farbe={farben.schrift}>
        {ergebnis.text}
      </Schrift>
    ) : null}
  </Wahl>
)

const stil = StyleSheet.create({
  antwort: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ABSTAND.s,
    minHeight: TIPP,
    paddingHorizontal: ABSTAND.m,
    borderWidth: 1,
    borderRadius: R.klein,
    overflow: 'hidden',
  },
  balken: { position: 'absolute', left: 0, top: 0, bottom: 0 },
  text: { flex: 1 },
})
