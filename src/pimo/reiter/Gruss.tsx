import { StyleSheet, View } from 'react-native'
import { Ring } from '@/shell/kit/bild/Ring'
import { Rund } from '@/shell/kit/bild/Rund'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'

export const Gruss = ({ name, prozent }: { name: string; prozent: number }) => (
  <View style={stil.zeile}>
    <Rund name="PIMO" groesse={54} />
    <View style={stil.worte}>
      <Schrift role="heading" art="reiter">
        {t('app.hoi', 'Hallo {name}', { name })}
      </Schrift>
      <Schrift art="neben" farbe="nebel">
        {t('app.ich_bin_pimo', 'Ich bin PIMO. Ich führe dich durch VELUN.')}
      </Schrift>
    </View>
    <Ring prozent={prozent} groesse={54} />
  </View>
)

const stil = StyleSheet.create({
  zeile: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.m },
  worte: { flex: 1, gap: 2 },
})
