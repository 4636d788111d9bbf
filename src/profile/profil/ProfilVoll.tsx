import { useIsFocused } from 'expo-router'
import { useRef, useState } from 'react'
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native'
import { PrivatImMatching } from '@/discover/PrivatImMatching'
import { IchWege } from '@/friends/IchWege'
import { Zeile } from '@/shell/kit/einstellung/Zeile'
import { Seite } from '@/shell/kit/seite/Seite'
import { ABSTAND, BREITE, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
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
import { WuenscheZeile } from './WuenscheZeile'

/** The own profile, to be filled field by field; each change is saved by itself. */
export function ProfilVoll() {
  const { profil, speichern, gespeichert, fehler, neuLaden } = useProfil()
  const katalog = useKatalog()
  const auswahl = katalog.daten
  const logo = useFirmenlogo()
  const fotos = useFotos({ geaendert: neuLaden, angekommen: fotoAngekommen })
  // A closing sheet still shows what it was opened with.
  const [blatt, setBlatt] = useState({ name: '', offen: false })
  const zuSehen = useIsFocused()
  const rolle = useRef<ScrollViewInstance>(null)
  const logoOben = useRef(0)

  const oeffnen = (name: string) => setBlatt({ name, offen: true })
  const schliessen = () => setBlatt(({ name }) => ({ name, offen: false }))
  // What arrives after the member has left must not cover another screen.
  const istOffen = (name: string) => zuSehen && blatt.offen && blatt.name === name
  const zumLogo = () => rolle.current?.scrollTo({ y: Math.max(0, logoOben.current - 12), animated: true })

  function fotoAngekommen(antwort: FotoHochgeladen) {
    if (antwort.als_firmenlogo) logo.uebernehmen(antwort.firmenlogo, antwort.text).then(zumLogo)
    else if (antwort.feedback || antwort.nach_vorn) oeffnen('fotofeedback')
  }

  const alleFehler = [fehler, katalog.fehler, ...fotos.fehler]
  if (!profil || !auswahl || !fotos.geladen) {
    const nochmal = () => Promise.all([neuLaden(), katalog.neuLaden(), fotos.neuLaden()])
    return <Laedt fehler={alleFehler.find(Boolean)} neuLaden={nochmal} />
  }
  const feld = FELDER.find(({ key }) => key === blatt.name)
  return (
    <Seite rolltSelbst>
      <ScrollView
        ref={rolle}
        stickyHeaderIndices={[1]}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={stil.seite}
      >
        <ProfilKopf prozent={profil.vollstaendigkeit?.prozent ?? 0} />
        <Meldungen fehler={alleFehler} meldung={fotos.meldung} gespeichert={gespeichert} />
        <View
          onLayout={({ nativeEvent }) => {
            // The logo's card comes first in here.
            logoOben.current = nativeEvent.layout.y
          }}
          style={stil.abschnitte}
        >
          {logo.stand && <FirmenlogoKarte {...logo} stand={logo.stand} />}
          <IchWege />
          <Fotoraster
            stand={fotos}
            max={profil.max_fotos}
            onFeedback={() => oeffnen('fotofeedback')}
            onLogo={logo.stand && zumLogo}
          />
          <Feldabschnitte profil={profil} auswahl={auswahl} onOeffnen={oeffnen} />
          <TieferGehen onAntwort={neuLaden} />
          <PrivatImMatching />
          <Abschnitt titel={t('profil.so_bist_du', 'So bist du')} icon="pulse">
            <Zeile
              letzte={!profil.dating_raum}
              label={t('app.persoenlichkeit', 'Persönlichkeit')}
              hinweis={t('app.aus_gespraech', 'Aus dem Gespräch mit PIMO — anpassen erlaubt')}
              wert={persoenlichkeitText(profil)}
              onPress={() => oeffnen('persoenlichkeit')}
            />
            {profil.dating_raum && <WuenscheZeile praeferenzen={profil.praeferenzen} />}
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
    </Seite>
  )
}

const Laedt = ({ fehler = '', neuLaden }: { fehler?: string; neuLaden: () => Promise<unknown> }) => (
  <Seite daten={{ daten: undefined, fehler, neuLaden }} umrisse="profil">
    {() => null}
  </Seite>
)

const stil = StyleSheet.create({
  seite: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: BREITE.formular,
    paddingHorizontal: RAND,
    paddingTop: ABSTAND.m,
    paddingBottom: ABSTAND.xxl,
  },
  abschnitte: { gap: ABSTAND.xl, marginTop: ABSTAND.l },
})
