import { router, usePathname } from 'expo-router'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Knopf } from './kit/Knopf'
import { Titel } from './kit/seite/Titel'
import { zurueckOder } from './kit/seite/zurueckOder'
import { useKonto } from './konto/KontoProvider'
import { t } from './texte'
import { F } from './thema'

/** Stands in for every screen that is still to be built. */
export function NochNicht() {
  const { me } = useKonto()
  const { top } = useSafeAreaInsets()
  const weg = usePathname()
  // A promoter's first screen: nothing lies behind it, and no tabs lead on.
  const istStart = me?.nur_promoter && weg === '/promoter'
  return (
    <View style={[stil.seite, { backgroundColor: F.nacht, paddingTop: top + 24 }]}>
      <Titel
        text={t('app.noch_nicht', 'Kommt noch')}
        unter={t('app.noch_nicht_t', 'Diesen Teil von VELUN bauen wir gerade ({weg}).', { weg })}
      />
      {istStart ? (
        <Knopf leise titel={t('konto.titel', 'Mein Konto')} onPress={() => router.push('/konto')} />
      ) : (
        <Knopf leise titel={t('g.zurueck', 'Zurück')} onPress={() => zurueckOder(router, '/')} />
      )}
    </View>
  )
}

const stil = StyleSheet.create({
  seite: { flex: 1, padding: 24, gap: 20 },
})
