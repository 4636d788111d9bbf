import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { api } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Blattrolle } from '@/shell/kit/blatt/Blattrolle'
import { Chipwahl } from '@/shell/kit/feld/Chipwahl'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import type { Ort, ProfilDaten } from '../typen'
import { Ortfeld } from './Ortfeld'
import { REISE_UMKREISE, umkreisText } from './ort'
import { ortsuche } from './useOrte'

interface Props {
  profil: ProfilDaten
  offen: boolean
  geaendert: () => Promise<unknown>
  onGespeichert: (text: string) => void
  onClose: () => void
}

/** Where the member travels, and when: for that time it counts in place of the home. */
export function ReiseBlatt({ profil, offen, geaendert, onGespeichert, onClose }: Props) {
  const { tu, laeuft, fehler } = useTun()
  const [ort, setOrt] = useState(() => gespeicherterOrt(profil))
  const [text, setText] = useState(profil.travel_city ?? '')
  const [von, setVon] = useState(profil.travel_from ?? '')
  const [bis, setBis] = useState(profil.travel_to ?? '')
  const [umkreis, setUmkreis] = useState(profil.travel_radius_km ?? 25)

  const reiseSetzen = () =>
    tu(async () => {
      const wohin = ort ?? (text.trim() ? (await api<Ort[]>(ortsuche(text)))[0] : undefined)
      if (!wohin) throw new Error(t('app.reise_kein_ort', 'Ort nicht gefunden.'))
      await api('/me/reise', 'PUT', {
        city: wohin.name,
        lat: wohin.lat,
        lon: wohin.lon,
        date_from: von.trim() || null,
        date_to: bis.trim() || null,
        radius_km: umkreis,
      })
      await geaendert()
      onGespeichert(t('app.reise_gesetzt', 'Reisemodus gesetzt.'))
      onClose()
    })

  const aus = () =>
    tu(async () => {
      await api('/me/reise', 'DELETE')
      await geaendert()
      onClose()
    })

  const tag = { keyboardType: 'numbers-and-punctuation', autoCorrect: false, maxLength: 10 } as const
  return (
    <Blatt
      hoch
      offen={offen}
      titel={t('s.reise', 'Reisemodus')}
      unter={t(
        'profil.reise_text',
        'Vor der Reise schon Leute am Zielort kennenlernen. Für den Zeitraum zählt der Reiseort statt dein Wohnort.',
      )}
      onClose={onClose}
      fehler={fehler}
      fuss={
        <View style={stil.reihe}>
          <Knopf
            icon="airplane"
            titel={t('profil.reise_setzen', 'Reisemodus setzen')}
            laedt={laeuft}
            onPress={reiseSetzen}
            style={stil.knopf}
          />
          {profil.travel_city ? (
            <Knopf leise titel={t('app.aus', 'Aus')} disabled={laeuft} onPress={aus} style={stil.knopf} />
          ) : null}
        </View>
      }
    >
      <Blattrolle contentContainerStyle={stil.inhalt}>
        <Ortfeld
          label={t('profil.stadt', 'Stadt')}
          platzhalter={t('app.reise_stadt_platz', 'Stadt suchen …')}
          text={text}
          gewaehlt={ort !== undefined}
          onText={(neu) => {
            setText(neu)
            setOrt(undefined)
          }}
          onOrt={(gewaehlt) => {
            setText(gewaehlt.name)
            setOrt(gewaehlt)
          }}
        />
        <View style={stil.gruppe}>
          <Schrift art="neben" staerke={600}>
            {t('app.reise_von_bis', 'Von / bis (JJJJ-MM-TT, optional)')}
          </Schrift>
          <View style={stil.tage}>
            <View style={stil.breit}>
              <Eingabe
                {...tag}
                aria-label={t('app.reise_von', 'Reise von')}
                placeholder="2026-10-03"
                value={von}
                onChangeText={setVon}
              />
            </View>
            <View style={stil.breit}>
              <Eingabe
                {...tag}
                aria-label={t('app.reise_bis', 'Reise bis')}
                placeholder="2026-10-10"
                value={bis}
                onChangeText={setBis}
              />
            </View>
          </View>
        </View>
        <Chipwahl
          titel={t('profil.reise_umkreis', 'Umkreis am Reiseort')}
          gross
          werte={REISE_UMKREISE.map((km) => [km, umkreisText(km)])}
          wert={umkreis}
          onWahl={setUmkreis}
        />
        <Schrift art="klein" farbe="nebel">
          {t(
            'profil.reise_hinweis2',
            'Ohne Datum gilt der Reiseort ab sofort, bis du ihn ausschaltest. Dein Wohnort bleibt gespeichert.',
          )}
        </Schrift>
      </Blattrolle>
    </Blatt>
  )
}

/** The trip goes where it went, until the field says something else: other places may have the same name. */
const gespeicherterOrt = ({ travel_city, travel_lat, travel_lon }: ProfilDaten): Ort | undefined =>
  travel_city && travel_lat !== undefined && travel_lon !== undefined
    ? { name: travel_city, lat: travel_lat, lon: travel_lon }
    : undefined

const stil = StyleSheet.create({
  inhalt: { gap: ABSTAND.l, paddingHorizontal: RAND, paddingTop: ABSTAND.s },
  gruppe: { gap: ABSTAND.s },
  reihe: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
  tage: { flexDirection: 'row', gap: ABSTAND.s },
  breit: { flex: 1 },
  knopf: { flexGrow: 1 },
})
