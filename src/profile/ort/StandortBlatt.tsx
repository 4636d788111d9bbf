import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { api } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Blattrolle } from '@/shell/kit/blatt/Blattrolle'
import { Chipwahl } from '@/shell/kit/feld/Chipwahl'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { einwilligen } from '../einwilligen'
import type { Ort, ProfilDaten } from '../typen'
import { hier } from './hier'
import { Ortfeld } from './Ortfeld'
import { UMKREISE, umkreisText, umkreisVon } from './ort'

interface Props {
  profil: ProfilDaten
  offen: boolean
  /** Loads the profile anew. */
  geaendert: () => Promise<unknown>
  /** Hears what to tell the member. */
  onGespeichert: (text: string) => void
  onClose: () => void
}

/** Where the member lives, and how far around they look. */
export function StandortBlatt({ profil, offen, geaendert, onGespeichert, onClose }: Props) {
  const { location_enabled, lat, lon, city = '' } = profil
  const { tu, laeuft, fehler } = useTun()
  const [text, setText] = useState(city)

  async function setzen(wo: Partial<ProfilDaten> & { enabled: boolean; region?: string }) {
    await api('/me/standort', 'PUT', { radius_km: umkreisVon(profil), ...wo })
    await geaendert()
  }

  const wohnen = (wo: () => Promise<Pick<Ort, 'lat' | 'lon'> & { region?: string }>) =>
    tu(async () => {
      await einwilligen('standort')
      await setzen({ ...(await wo()), enabled: true })
      onGespeichert(t('app.standort_gespeichert', 'Standort gespeichert (gerundet).'))
      onClose()
    })

  function wohnSetzen({ name, ...ort }: Ort) {
    setText(name)
    wohnen(async () => ({ lat: ort.lat, lon: ort.lon, region: name }))
  }

  const aus = () =>
    tu(async () => {
      await setzen({ enabled: false })
      onClose()
    })

  return (
    <Blatt
      hoch
      offen={offen}
      titel={t('s.standort', 'Standort')}
      unter={t(
        'app.standort_unter',
        'Nur auf etwa 1 km gerundet gespeichert. Andere sehen Region oder eine gerundete Distanz.',
      )}
      onClose={onClose}
      fehler={fehler}
      fuss={
        <View style={stil.reihe}>
          <Knopf
            icon="navigate"
            titel={t('app.standort_handy', 'Standort vom Handy')}
            laedt={laeuft}
            onPress={() => wohnen(hier)}
            style={stil.breit}
          />
          <Knopf leise titel={t('app.aus', 'Aus')} disabled={laeuft} onPress={aus} style={stil.breit} />
        </View>
      }
    >
      <Blattrolle contentContainerStyle={stil.inhalt}>
        <Ortfeld
          label={t('profil.wohnort', 'Wohnort (Stadt)')}
          platzhalter={t('app.wohnort_suchen', 'Wohnort suchen …')}
          text={text}
          gewaehlt={laeuft || text === city}
          onText={setText}
          onOrt={wohnSetzen}
        />
        <Schrift art="klein" farbe="nebel">
          {t(
            'profil.wohnort_text',
            'Ohne GPS: Stadt eingeben — gespeichert wird nur die Stadt, auf etwa 1 km gerundet. Andere sehen die Stadt und eine ungefähre Distanz.',
          )}
        </Schrift>
        <Chipwahl
          gross
          titel={t('app.umkreis', 'Umkreis')}
          werte={UMKREISE.map((km) => [km, umkreisText(km)])}
          wert={profil.radius_km}
          onWahl={(km) => tu(() => setzen({ lat, lon, enabled: Boolean(location_enabled), radius_km: km }))}
        />
      </Blattrolle>
    </Blatt>
  )
}

const stil = StyleSheet.create({
  inhalt: { gap: ABSTAND.l, paddingHorizontal: RAND, paddingTop: ABSTAND.s },
  reihe: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
  breit: { flexGrow: 1 },
})
