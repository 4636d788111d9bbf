import { useNavigation, useRouter } from 'expo-router'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { uebersetzt } from '@/profile/felder/feldtext'
import { nutzlast, sichtbareFelder } from '@/profile/felder/feldwert'
import { FRAGEBOGEN_FERTIG } from '@/profile/fragebogen'
import { useKatalog } from '@/profile/profil/useKatalog'
import type { ProfilAenderung, ProfilDaten } from '@/profile/typen'
import { api } from '@/shell/daten/api'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { Rund } from '@/shell/kit/bild/Rund'
import { KopfKnopf } from '@/shell/kit/KopfKnopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Seite } from '@/shell/kit/seite/Seite'
import { zurueckOder } from '@/shell/kit/seite/zurueckOder'
import { Textknopf } from '@/shell/kit/Textknopf'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { Blase } from '../Blase'
import { Antworten } from './Antworten'
import { Balken } from './Balken'

/** The basics of a profile, one question after the other. Each answer is saved at once. */
export function Einrichten() {
  const router = useRouter()
  const navigation = useNavigation()
  const profil = useDaten<ProfilDaten>('/me/profil')
  const katalog = useKatalog()
  const { tu, laeuft, fehler } = useTun()
  /** Where the member has gone from the place at which they stopped last time. */
  const [stelle, setStelle] = useState<number>()

  const felder = sichtbareFelder(profil.daten).filter(({ einrichtung }) => einrichtung)
  const index = Math.min(stelle ?? profil.daten?.onboarding_step ?? 0, felder.length - 1)
  const letzte = index === felder.length - 1
  const feld = felder[index]

  const weiter = (antwort: ProfilAenderung = {}) =>
    tu(async () => {
      const onboarding_step = letzte ? FRAGEBOGEN_FERTIG : index + 1
      const neu = await api<ProfilDaten>('/me/profil', 'PUT', { ...antwort, onboarding_step })
      await profil.ersetzen(() => neu)
      if (!letzte) return setStelle(index + 1)
      // The member may have gone back meanwhile.
      if (navigation.isFocused()) router.replace('/(tabs)/pimo')
    })

  const zurueck = () => (index > 0 ? setStelle(index - 1) : zurueckOder(router, '/(tabs)/pimo'))

  function spaeter() {
    api('/me/profil', 'PUT', { onboarding_step: index }).catch(() => undefined)
    router.replace('/(tabs)/pimo')
  }

  return (
    <Seite
      rolltSelbst
      kopf={
        <View style={stil.kopf}>
          <KopfKnopf name="chevron-back" label={t('g.zurueck', 'Zurück')} onPress={zurueck} />
          <View style={stil.balken}>
            <Balken prozent={Math.max(4, Math.round((100 * index) / felder.length))} />
          </View>
          <Textknopf mittig titel={t('app.spaeter', 'Später')} onPress={spaeter} />
        </View>
      }
      fehler={fehler}
      daten={{
        daten: profil.daten && katalog.daten,
        fehler: profil.fehler || katalog.fehler,
        neuLaden: () => Promise.all([profil.neuLaden(), katalog.neuLaden()]),
      }}
      umrisse="gespraech"
    >
      {(auswahl) =>
        feld && (
          <Antworten
            key={feld.key}
            feld={feld}
            profil={profil.daten}
            auswahl={auswahl}
            laeuft={laeuft}
            onAntwort={(wert) => weiter(nutzlast(feld, wert, profil.daten))}
            onUeberspringen={() => weiter()}
          >
            <View style={stil.frage}>
              <Rund name="PIMO" groesse={38} />
              <Blase gross vonMir={false} text={uebersetzt(feld).frage}>
                <Schrift art="klein" farbe="nebel">
                  {t('app.frage_n_von', 'Frage {i} von {n}', { i: index + 1, n: felder.length })}
                  {feld.typ === 'mehrfach' && feld.max
                    ? ` · ${t('app.bis_zu', 'bis zu {n}', { n: feld.max })}`
                    : ''}
                </Schrift>
              </Blase>
            </View>
          </Antworten>
        )
      }
    </Seite>
  )
}

const stil = StyleSheet.create({
  kopf: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ABSTAND.s,
    paddingLeft: ABSTAND.xs,
    paddingRight: RAND,
  },
  balken: { flex: 1 },
  frage: { flexDirection: 'row', alignItems: 'flex-end', gap: ABSTAND.s },
})
