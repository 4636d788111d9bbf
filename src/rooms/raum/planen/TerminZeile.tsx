import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Tageswahl } from '@/shell/kit/feld/Tageswahl'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { mitternacht } from '@/shell/schreibweise/startzeit'
import { t } from '@/shell/texte'
import type { Terminzeile } from './entwurf'

interface Props {
  nr: number
  wert: Terminzeile
  setWert: (neu: Terminzeile) => void
  /** Where it may go. */
  weg?: () => void
}

/** As wide as five digits and the field's edges; more where the system's letters are larger. */
const ZEIT = 84

/** One of the proposed dates: a day of the next three weeks, and a time. */
export function TerminZeile({ nr, wert, setWert, weg }: Props) {
  return (
    <View style={stil.termin}>
      <View style={stil.zeile}>
        <Schrift art="neben" staerke={600} style={stil.name}>
          {t('anl.termin', 'Termin')} {nr}
        </Schrift>
        <Eingabe
          aria-label={`${t('anl.uhrzeit', 'Uhrzeit')} ${nr}`}
          keyboardType="numbers-and-punctuation"
          maxLength={5}
          value={wert.zeit}
          onChangeText={(zeit) => setWert({ ...wert, zeit })}
          style={[stil.zeit, { width: ZEIT * useWindowDimensions().fontScale }]}
        />
        {weg ? <Rundknopf icon="close" label={`${t('anl.weg', 'Entfernen')}: ${nr}`} onPress={weg} /> : null}
      </View>
      <Tageswahl ab={mitternacht(new Date(), 1)} tag={wert.tag} onWahl={(tag) => setWert({ ...wert, tag })} />
    </View>
  )
}

const stil = StyleSheet.create({
  termin: { gap: ABSTAND.s, paddingBottom: ABSTAND.s },
  zeile: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.s },
  name: { flex: 1 },
  zeit: { textAlign: 'center' },
})
