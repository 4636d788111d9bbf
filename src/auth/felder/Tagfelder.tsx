import { StyleSheet, View } from 'react-native'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import type { Geburtstag } from './geburtstag'

interface Props {
  wert: Geburtstag
  setzen: (neu: Geburtstag) => void
  /** All that the screen asks: large, each field with its name, the first one ready to type in. */
  allein?: boolean
}

/** The birthday in three fields, in the order in which it is said. */
export function Tagfelder({ wert, setzen, allein }: Props) {
  const felder = [
    { feld: 'tag', label: t('app.tag', 'Tag'), platz: t('app.tt', 'TT'), max: 2 },
    { feld: 'monat', label: t('app.monat', 'Monat'), platz: t('app.mm', 'MM'), max: 2 },
    { feld: 'jahr', label: t('app.jahr', 'Jahr'), platz: t('app.jjjj', 'JJJJ'), max: 4 },
  ] as const
  return (
    <View style={stil.gruppe}>
      {allein ? null : (
        <Schrift art="neben" staerke={600}>
          {t('sozial.geburtstag', 'Geburtstag')}
        </Schrift>
      )}
      <View style={stil.reihe}>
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
      </View>
    </View>
  )
}

const stil = StyleSheet.create({
  gruppe: { gap: ABSTAND.s },
  reihe: { flexDirection: 'row', gap: ABSTAND.s },
  feld: { minWidth: 0, textAlign: 'center' },
  gross: { fontSize: 24, fontWeight: '700' },
})
