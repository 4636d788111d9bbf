import { StyleSheet, View } from 'react-native'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { WiboZiel } from '@/shell/wibo/WiboZiel'
import { Frage } from './Frage'
import type { Geburtstag } from './geburtstag'

interface Props {
  wert: Geburtstag
  setzen: (neu: Geburtstag) => void
  /** Without one it is all that the screen asks: large, each field with its name, the first one ready to type in. */
  titel?: string
}

/** The birthday in three fields, in the order in which it is said. */
export function Tagfelder({ wert, setzen, titel }: Props) {
  const allein = titel === undefined
  const felder = [
    { feld: 'tag', label: t('app.tag', 'Tag'), platz: t('app.tt', 'TT'), max: 2 },
    { feld: 'monat', label: t('app.monat', 'Monat'), platz: t('app.mm', 'MM'), max: 2 },
    { feld: 'jahr', label: t('app.jahr', 'Jahr'), platz: t('app.jjjj', 'JJJJ'), max: 4 },
  ] as const
  const reihe = (
    <WiboZiel id="reg-geburt" style={stil.reihe}>
      {felder.map(({ feld, label, platz, max }) => (
        <View key={feld} style={{ flex: feld === 'jahr' ? 1.4 : 1 }}>
          <Eingabe
            {...(allein ? { label } : { 'aria-label': label })}
            autoFocus={allein && feld === 'tag'}
            placeholder={platz}
            value={wert[feld]}
            onChangeText={(text) => setzen({ ...wert, [feld]: text.replace(/\D/g, '').slice(0, max) })}
            inputMode="numeric"
            style={[stil.feld, allein && stil.gross]}
          />
        </View>
      ))}
    </WiboZiel>
  )
  return allein ? reihe : <Frage titel={titel}>{reihe}</Frage>
}

const stil = StyleSheet.create({
  reihe: { flexDirection: 'row', gap: ABSTAND.s },
  feld: { minWidth: 0, textAlign: 'center' },
  gross: { fontSize: 24, fontWeight: '700' },
})
