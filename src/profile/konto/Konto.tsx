import { useFocusEffect } from 'expo-router'
import { useCallback } from 'react'
import { StyleSheet } from 'react-native'
import { EinladerNachtrag } from '@/promoter/EinladerNachtrag'
import { EinfachSchalter } from '@/shell/einfach/EinfachSchalter'
import { Icon } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { Seite } from '@/shell/kit/seite/Seite'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { useKonto } from '@/shell/konto/KontoProvider'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { ErscheinungKarte } from './ErscheinungKarte'
import { kontoZeile } from './kontoZeile'
import { SprachKarte } from './SprachKarte'

export function Konto() {
  const { me, laden, abmelden } = useKonto()

  useFocusEffect(
    useCallback(() => {
      laden()
    }, [laden]),
  )

  return (
    <Seite
      titel={t('konto.titel', 'Mein Konto')}
      unter={me ? kontoZeile(me) : t('app.laedt', 'Lädt …')}
      rechts={<AbmeldeKnopf onPress={abmelden} />}
      zurueck="/"
      daten={{ daten: me ?? undefined, fehler: '', neuLaden: laden }}
      umrisse="karten"
    >
      {({ nur_promoter }) => (
        <>
          {nur_promoter ? null : <EinfachSchalter />}
          <EinladerNachtrag />
          <ErscheinungKarte />
          <SprachKarte />
        </>
      )}
    </Seite>
  )
}

function AbmeldeKnopf({ onPress }: { onPress: () => void }) {
  return (
    <Tippflaeche role="button" onPress={onPress} style={stil.abmelden}>
      <Icon name="log-out-outline" size={22} color={F.milch} />
      <Schrift art="leiste" farbe="nebel">
        {t('konto.logout', 'Abmelden')}
      </Schrift>
    </Tippflaeche>
  )
}

const stil = StyleSheet.create({
  abmelden: { alignItems: 'center', justifyContent: 'center', minWidth: 56, minHeight: 44 },
})
