import { useCallback, useRef, useState } from 'react'
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native'
import { IchWege } from '@/friends/IchWege'
import { EinrichtungKarte, useEinrichtung } from '@/pimo/einrichtung/EinrichtungKarte'
import { useFokus } from '@/platform/useFokus'
import { RolleKarte } from '@/promoter/rolle/RolleKarte'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Seite } from '@/shell/kit/seite/Seite'
import { ABSTAND, BREITE, RAND } from '@/shell/masse'
import { Echtheit } from '../echtheit/Echtheit'
import { useSelfie } from '../echtheit/useSelfie'
import { Feldabschnitte } from '../felder/Feldabschnitte'
import { Feldblatt } from '../felder/Feldblatt'
import { FELDER } from '../felder/felder'
import { nutzlast } from '../felder/feldwert'
import { FotoFeedbackBlatt } from '../fotos/FotoFeedbackBlatt'
import { Fotoraster } from '../fotos/Fotoraster'
import { useFotos } from '../fotos/useFotos'
import { Meldungen } from '../Meldungen'
import type { FotoHochgeladen } from '../typen'
import { useBlatt } from '../useBlatt'
import { Abmelden } from './Abmelden'
import { FirmenlogoKarte } from './FirmenlogoKarte'
import { MehrAbschnitt } from './MehrAbschnitt'
import { PrivatImMatching } from './PrivatImMatching'
import { ProfilKopf } from './ProfilKopf'
import { SoBistDu } from './SoBistDu'
import { TieferGehen } from './TieferGehen'
import { useFirmenlogo } from './useFirmenlogo'
import { useKatalog } from './useKatalog'
import { useProfil } from './useProfil'

/** The own profile, to be filled field by field; each change is saved by itself. */
export function ProfilVoll() {
  const { profil, speichern, gespeichert, fehler, neuLaden } = useProfil()
  const katalog = useKatalog()
  const einrichtung = useEinrichtung()
  const auswahl = katalog.daten
  const logo = useFirmenlogo()
  const selfie = useSelfie()
  // Another profile picture ends what the last selfie has proven.
  const fotosGeaendert = () => {
    setGesagt('')
    return Promise.all([neuLaden(), selfie.auffrischen(), einrichtung.neuLaden()])
  }
  // What was done may be a step of the set-up.
  function geschafft(text: string) {
    setGesagt(text)
    void einrichtung.neuLaden()
  }
  const fotos = useFotos({ geaendert: fotosGeaendert, angekommen: fotoAngekommen })
  const { oeffnen, schliessen, istOffen, name } = useBlatt()
  const [gesagt, setGesagt] = useState('')
  const rolle = useRef<ScrollViewInstance>(null)
  const logoOben = useRef(0)

  useFokus(useCallback(() => () => setGesagt(''), []))
  const zumLogo = () => rolle.current?.scrollTo({ y: Math.max(0, logoOben.current - 12), animated: true })

  function fotoAngekommen(antwort: FotoHochgeladen) {
    if (antwort.als_firmenlogo) logo.uebernehmen(antwort.firmenlogo, antwort.text).then(zumLogo)
    else if (antwort.feedback || antwort.nach_vorn) oeffnen('fotofeedback')
  }

  const alleFehler = [fehler, katalog.fehler, ...fotos.fehler]
  if (!profil || !auswahl || !fotos.geladen || einrichtung.laedt) {
    const nochmal = () => Promise.all([neuLaden(), katalog.neuLaden(), fotos.neuLaden()])
    return <Laedt fehler={alleFehler.find(Boolean)} neuLaden={nochmal} />
  }
  const feld = FELDER.find(({ key }) => key === name)
  const meldung = gesagt ? { art: 'ok' as const, text: gesagt } : fotos.meldung
  return (
    <Seite rolltSelbst>
      <ScrollView
        ref={rolle}
        stickyHeaderIndices={[1]}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={stil.seite}
      >
        <ProfilKopf prozent={profil.vollstaendigkeit?.prozent ?? 0} />
        <Meldungen fehler={alleFehler} meldung={meldung} gespeichert={gespeichert} />
        <View
          onLayout={({ nativeEvent }) => {
            // The logo's card comes first in here.
            logoOben.current = nativeEvent.layout.y
          }}
          style={stil.abschnitte}
        >
          <Platz luecke={ABSTAND.xl}>
            {logo.stand ? <FirmenlogoKarte {...logo} stand={logo.stand} /> : null}
          </Platz>
          <EinrichtungKarte einrichtung={einrichtung} luecke={ABSTAND.xl} />
          <IchWege />
          <Fotoraster
            stand={fotos}
            max={profil.max_fotos}
            onFeedback={() => oeffnen('fotofeedback')}
            onLogo={logo.stand && zumLogo}
          />
          <Echtheit selfie={selfie} fotos={fotos.fotos} onVerifiziert={geschafft} />
          <Feldabschnitte profil={profil} auswahl={auswahl} onOeffnen={oeffnen} />
          <TieferGehen onAntwort={neuLaden} />
          <PrivatImMatching />
          <SoBistDu {...{ profil, auswahl, speichern, fehler, neuLaden }} onGespeichert={geschafft} />
          <RolleKarte />
          <MehrAbschnitt />
          <Abmelden />
        </View>
      </ScrollView>
      <FotoFeedbackBlatt stand={fotos} offen={istOffen('fotofeedback')} onClose={schliessen} />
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
  <Seite
    kopf={
      <View style={stil.kopf}>
        <ProfilKopf />
      </View>
    }
    daten={{ daten: undefined, fehler, neuLaden }}
    umrisse="profil"
  >
    {() => null}
  </Seite>
)

const stil = StyleSheet.create({
  kopf: { paddingHorizontal: RAND, paddingTop: ABSTAND.xs },
  seite: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: BREITE.formular,
    paddingHorizontal: RAND,
    paddingTop: ABSTAND.xs,
    paddingBottom: ABSTAND.xxl,
  },
  abschnitte: { gap: ABSTAND.xl, marginTop: ABSTAND.l },
})
