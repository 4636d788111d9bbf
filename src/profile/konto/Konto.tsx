import { useFocusEffect } from 'expo-router'
import { useCallback } from 'react'
import { Pressable, StyleSheet, Text } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { EinladerNachtrag } from '@/promoter/EinladerNachtrag'
import { EinfachSchalter } from '@/shell/einfach/EinfachSchalter'
import { Icon } from '@/shell/kit/Icon'
import { Rollraum } from '@/shell/kit/seite/Rollraum'
import { TastaturRaum } from '@/shell/kit/seite/TastaturRaum'
import { Unterkopf } from '@/shell/kit/seite/Unterkopf'
import { useKonto } from '@/shell/konto/KontoProvider'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { ErscheinungKarte } from './ErscheinungKarte'
import { kontoZeile } from './kontoZeile'
import { SprachKarte } from './SprachKarte'

export function Konto() {
  const { me, laden, abmelden } = useKonto()
  const { top, bottom } = useSafeAreaInsets()

  useFocusEffect(
    useCallback(() => {
      laden()
    }, [laden]),
  )

  return (
    <TastaturRaum style={[stil.seite, { backgroundColor: F.nacht, paddingTop: top }]}>
      <Unterkopf
        titel={t('konto.titel', 'Mein Konto')}
        unter={me ? kontoZeile(me) : t('app.laedt', 'Lädt …')}
        rechts={<AbmeldeKnopf onPress={abmelden} />}
        zurueck="/"
      />
      {me && (
        <Rollraum contentContainerStyle={[stil.karten, { paddingBottom: bottom + 40 }]}>
          {me.nur_promoter ? null : <EinfachSchalter />}
          <EinladerNachtrag />
          <ErscheinungKarte />
          <SprachKarte />
        </Rollraum>
      )}
    </TastaturRaum>
  )
}

function AbmeldeKnopf({ onPress }: { onPress: () => void }) {
  return (
    <Pressable role="button" onPress={onPress} style={stil.abmelden}>
      <Icon name="log-out-outline" size={22} color={F.milch} />
      <Text style={{ color: F.nebel, fontSize: 11 }}>{t('konto.logout', 'Abmelden')}</Text>
    </Pressable>
  )
}

const stil = StyleSheet.create({
  seite: { flex: 1 },
  karten: { alignSelf: 'center', width: '100%', maxWidth: 640, padding: 16, gap: 14 },
  abmelden: { alignItems: 'center', justifyContent: 'center', minWidth: 56, minHeight: 44 },
})
