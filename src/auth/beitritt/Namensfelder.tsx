import { StyleSheet, View } from 'react-native'
import { NAME_MAX } from '@/shell/grenzen'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { NACHNAME_MAX } from '../grenzen'
import type { Felder } from './felder'

interface Props {
  felder: Felder
  setzen: (neue: Partial<Felder>) => void
}

export const Namensfelder = ({ felder: { vorname, nachname }, setzen }: Props) => (
  <View style={stil.reihe}>
    <View style={stil.feld}>
      <Eingabe
        label={t('app.vorname', 'Vorname')}
        value={vorname}
        onChangeText={(text) => setzen({ vorname: text })}
        maxLength={NAME_MAX}
        autoCapitalize="words"
        autoComplete="given-name"
        textContentType="givenName"
      />
    </View>
    <View style={stil.feld}>
      <Eingabe
        label={t('reg.nachname', 'Nachname')}
        value={nachname}
        onChangeText={(text) => setzen({ nachname: text })}
        maxLength={NACHNAME_MAX}
        autoCapitalize="words"
        autoComplete="family-name"
        textContentType="familyName"
      />
    </View>
  </View>
)

const stil = StyleSheet.create({
  reihe: { flexDirection: 'row', gap: ABSTAND.m },
  feld: { flex: 1 },
})
