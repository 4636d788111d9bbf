import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Freundschaften } from '@/friends/typen'
import { api } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import { Einstellung } from '@/shell/kit/einstellung/Einstellung'
import { Einstellungen } from '@/shell/kit/einstellung/Einstellungen'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Kopf } from '@/shell/kit/seite/Kopf'
import { Leer } from '@/shell/kit/seite/Leer'
import { Seite } from '@/shell/kit/seite/Seite'
import { ABSTAND, RAND, TIPP } from '@/shell/masse'
import { vor } from '@/shell/schreibweise/zeit'
import { angabe, t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import type { StatusUebersicht } from '../typen'
import { Datenschutz, geltende, type Wahl } from './Datenschutz'
import { modusName } from './modusName'
import { StatusKarten } from './StatusKarten'
import { Stumme } from './Stumme'
import { TextNeu } from './TextNeu'
import { useAktuelles } from './useAktuelles'

/** What friends are up to, and the member's own status. */
export function Aktuelles({ imReiter = false }: { imReiter?: boolean }) {
  const satz = useAktuelles()
  const gehen = useGehen()
  const { tu, fehler } = useTun()
  const [schreibt, setSchreibt] = useState(false)
  // A track chosen for one text is there for the next, until one was posted with it.
  const [musik, setMusik] = useState('')
  const [wahl, setWahl] = useState<Wahl>()

  const waehlen = () =>
    tu(async () => {
      const [vorher, freunde] = await Promise.all([
        geltende(),
        api<Freundschaften>('/me/freundschaften').then(
          (alles) => alles.freunde,
          () => [],
        ),
      ])
      setWahl({ ...vorher, vorher, freunde })
    })

  const titel = t('wa.aktuelles', 'Aktuelles')
  const datenschutz = t('wa.dp_titel', 'Status-Datenschutz')
  const rechts = <Rundknopf icon="ellipsis-vertical" label={datenschutz} onPress={waehlen} />

  return (
    <>
      <Seite
        {...(imReiter ? { kopf: <Kopf titel={titel} rechts={rechts} /> } : { titel, rechts })}
        zurueck="/(tabs)/matches"
        breite="liste"
        daten={satz}
        fehler={fehler}
        leer={({ stories_an }) =>
          !stories_an && (
            <Leer icon="aperture" titel={t('wa.status_aus', 'Status gibt es für dein Konto noch nicht.')} />
          )
        }
        style={stil.inhalt}
      >
        {({ ich, neu, angesehen, stumm, privat }: StatusUebersicht) => (
          <>
            <View style={stil.kopf}>
              <Schrift role="heading" aria-level={2} art="blatt" style={stil.titel}>
                {t('wa.status', 'Status')}
              </Schrift>
              <Rundknopf
                icon="pencil"
                label={t('wa.ak_text', 'Text-Status schreiben')}
                groesse={TIPP}
                onPress={() => setSchreibt(true)}
              />
              <Rundknopf
                icon="camera"
                label={t('wa.ak_foto', 'Foto- oder Video-Status')}
                groesse={TIPP}
                onPress={() => gehen('/kamera')}
              />
            </View>
            <StatusKarten ich={ich} personen={[...neu, ...angesehen]} />
            {ich.anzahl ? (
              <Schrift art="neben" farbe="nebel" style={stil.rand}>
                {angabe(
                  t('wa.mein_status', 'Mein Status'),
                  ich.wird_geprueft
                    ? t('ui.st_wird_geprueft', 'Wird geprüft — bitte etwas Geduld.')
                    : vor(ich.neueste),
                )}
              </Schrift>
            ) : null}
            {stumm.length ? <Stumme stumm={stumm} /> : null}
            <View style={stil.rand}>
              <Einstellungen>
                <Einstellung
                  icon="lock-closed-outline"
                  titel={datenschutz}
                  unter={modusName(privat)}
                  wert={t('wa.ak_aendern', 'Ändern')}
                  onPress={waehlen}
                />
              </Einstellungen>
            </View>
          </>
        )}
      </Seite>
      {schreibt ? (
        <TextNeu
          privat={satz.daten?.privat}
          musik={musik}
          onMusik={setMusik}
          onZu={() => setSchreibt(false)}
          onGeteilt={() => {
            setSchreibt(false)
            setMusik('')
            void satz.neuLaden()
          }}
        />
      ) : null}
      <Datenschutz
        wahl={wahl}
        onWahl={setWahl}
        onGespeichert={() => {
          setWahl(undefined)
          void satz.neuLaden()
        }}
      />
    </>
  )
}

const stil = StyleSheet.create({
  inhalt: { gap: ABSTAND.l, paddingTop: ABSTAND.l },
  kopf: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.s, paddingHorizontal: RAND },
  titel: { flex: 1 },
  rand: { paddingHorizontal: RAND },
})
