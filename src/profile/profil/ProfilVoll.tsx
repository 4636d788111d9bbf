import { useIsFocused } from 'expo-router'
import { useRef, useState } from 'react'
import { ScrollView, type ScrollViewInstance, StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Zeile } from '@/shell/kit/einstellung/Zeile'
import { Hinweis } from '@/shell/kit/Hinweis'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { Abschnitt } from '../Abschnitt'
import { Feldabschnitte } from '../felder/Feldabschnitte'
import { Feldblatt } from '../felder/Feldblatt'
import { FELDER } from '../felder/felder'
import { nutzlast } from '../felder/feldwert'
import { FotoFeedbackBlatt } from '../fotos/FotoFeedbackBlatt'
import { Fotoraster } from '../fotos/Fotoraster'
import { useFotos } from '../fotos/useFotos'
import { Meldungen } from '../Meldungen'
import type { FotoHochgeladen } from '../typen'
import { Abmelden } from './Abmelden'
import { FirmenlogoKarte } from './FirmenlogoKarte'
import { MehrAbschnitt } from './MehrAbschnitt'
import { PersoenlichkeitBlatt } from './PersoenlichkeitBlatt'
import { ProfilKopf } from './ProfilKopf'
import { persoenlichkeitText } from './persoenlichkeit'
import { TieferGehen } from './TieferGehen'
import { useFirmenlogo } from './useFirmenlogo'
import { useKatalog } from './useKatalog'
import { useProfil } from './useProfil'

/** The own profile, to be filled field by field; each change is saved by itself. */
export function ProfilVoll() {
  const { profil, speichern, gespeichert, fehler, neuLaden } = useProfil()
  const { daten: auswahl, fehler: ohneAuswahl } = useKatalog()
  const logo = useFirmenlogo()
  const fotos = useFotos({ geaendert: neuLaden, angekommen: fotoAngekommen })
  // A closing sheet still shows what it was opened with.
  const [blatt, setBlatt] = useState({ name: '', offen: false })
  const zuSehen = useIsFocused()
  const rolle = useRef<ScrollViewInstance>(null)
  const logoOben = useRef(0)
  const { top } = useSafeAreaInsets()

  const oeffnen = (name: string) => setBlatt({ name, offen: true })
  const schliessen = () => setBlatt(({ name }) => ({ name, offen: false }))
  // What arrives after the member has left must not cover another screen.
  const istOffen = (name: string) => zuSehen && blatt.offen && blatt.name === name
  const zumLogo = () => rolle.current?.scrollTo({ y: Math.max(0, logoOben.current - 12), animated: true })

  function fotoAngekommen(antwort: FotoHochgeladen) {
    if (antwort.als_firmenlogo) logo.uebernehmen(antwort.firmenlogo, antwort.text).then(zumLogo)
    else if (antwort.feedback || antwort.nach_vorn) oeffnen('fotofeedback')
  }

  if (!profil || !auswahl || !fotos.geladen) {
    return <Laedt fehler={[fehler, ohneAuswahl, ...fotos.fehler].find(Boolean)} />
  }
  const feld = FELDER.find(({ key }) => key === blatt.name)
  return (
    <View style={[stil.schirm, { paddingTop: top }]}>
      <ScrollView
        ref={rolle}
        stickyHeaderIndices={[1]}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={stil.seite}
      >
        <ProfilKopf prozent={profil.vollstaendigkeit?.prozent ?? 0} />
        <Meldungen
          fehler={[fehler, ohneAuswahl, ...fotos.fehler]}
          meldung={fotos.meldung}
          gespeichert={gespeichert}
        />
        <View
          onLayout={({ nativeEvent }) => {
            // The logo's card comes first in here.
            logoOben.current = nativeEvent.layout.y
          }}
          style={stil.abschnitte}
        >
          {logo.stand && <FirmenlogoKarte {...logo} stand={logo.stand} />}
          <Fotoraster
            stand={fotos}
            max={profil.max_fotos}
            onFeedback={() => oeffnen('fotofeedback')}
            onLogo={logo.stand && zumLogo}
          />
          <Feldabschnitte profil={profil} auswahl={auswahl} onOeffnen={oeffnen} />
          <TieferGehen onAntwort={neuLaden} />
          <Abschnitt titel={t('profil.so_bist_du', 'So bist du')} icon="pulse">
            <Zeile
              letzte
              label={t('app.persoenlichkeit', 'Persönlichkeit')}
              hinweis={t('app.aus_gespraech', 'Aus dem Gespräch mit PIMO — anpassen erlaubt')}
              wert={persoenlichkeitText(profil)}
              onPress={() => oeffnen('persoenlichkeit')}
            />
          </Abschnitt>
          <MehrAbschnitt />
          <Abmelden />
        </View>
      </ScrollView>
      <FotoFeedbackBlatt stand={fotos} offen={istOffen('fotofeedback')} onClose={schliessen} />
      <PersoenlichkeitBlatt
        profil={profil}
        offen={istOffen('persoenlichkeit')}
        onChange={(antwort) => speichern((stand) => ({ personality: { ...stand.personality, ...antwort } }))}
        onClose={schliessen}
      />
      {feld && (
        <Feldblatt
          key={feld.key}
          feld={feld}
          profil={profil}
          auswahl={auswahl}
          offen={istOffen(feld.key)}
          onChange={(wert) => speichern((stand) => nutzlast(feld, wert, stand))}
          onClose={schliessen}
        />
      )}
    </View>
  )
}

function Laedt({ fehler }: { fehler?: string }) {
  const { top } = useSafeAreaInsets()
  return (
    <View style={[stil.seite, { paddingTop: top + 12 }]}>
      {fehler ? (
        <Hinweis art="fehler" text={fehler} />
      ) : (
        <Text style={{ color: F.nebel }}>{t('app.laedt', 'Lädt …')}</Text>
      )}
    </View>
  )
}

const stil = StyleSheet.create({
  schirm: { flex: 1 },
  seite: { alignSelf: 'center', width: '100%', maxWidth: 640, paddingHorizontal: 20, paddingVertical: 12 },
  abschnitte: { gap: 24, marginTop: 18 },
})
