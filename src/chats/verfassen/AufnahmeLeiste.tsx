import { StyleSheet, View } from 'react-native'
import type { Mikro } from '@/media/typen'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { SendeKnopf } from '@/shell/kit/SendeKnopf'
import { ABSTAND } from '@/shell/masse'
import { laufzeit } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'

/** Stands in the composer's place while a voice message is recorded. */
export function AufnahmeLeiste({ mikro }: { mikro: Mikro }) {
  return (
    <View style={stil.leiste}>
      <Rundknopf
        icon="trash-outline"
        label={t('g.abbrechen', 'Abbrechen')}
        groesse={44}
        onPress={() => mikro.stoppen(false)}
      />
      <View style={[stil.punkt, { backgroundColor: F.korall }]} />
      <Schrift style={stil.zeit}>{laufzeit(mikro.sekunden)}</Schrift>
      <SendeKnopf
        icon="arrow-up"
        label={t('gc.sprache_senden', 'Sprachnachricht senden')}
        onPress={() => mikro.stoppen(true)}
      />
    </View>
  )
}

const stil = StyleSheet.create({
  leiste: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ABSTAND.m,
    paddingHorizontal: ABSTAND.m,
    paddingVertical: ABSTAND.s,
  },
  punkt: { width: 10, height: 10, borderRadius: 5 },
  zeit: { flex: 1, fontVariant: ['tabular-nums'] },
})
