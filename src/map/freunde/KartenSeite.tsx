import { startTransition, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useDaten } from '@/shell/daten/useDaten'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Rund } from '@/shell/kit/bild/Rund'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { KopfKnopf } from '@/shell/kit/KopfKnopf'
import { Listenzeile } from '@/shell/kit/Listenzeile'
import { Rollreihe } from '@/shell/kit/Rollreihe'
import { Schrift } from '@/shell/kit/Schrift'
import { Seite } from '@/shell/kit/seite/Seite'
import { Textknopf } from '@/shell/kit/Textknopf'
import { useKonto } from '@/shell/konto/KontoProvider'
import { ABSTAND, RAND } from '@/shell/masse'
import { nachgeladen } from '@/shell/nachgeladen'
import { t } from '@/shell/texte'
import type { Grenzen } from '../ansicht/ansicht'
import type { Haufen } from '../ansicht/haufen'
import { useErlebnisEbene } from '../erlebnisse/useErlebnisEbene'
import { FreigabeEinstellungen } from '../freigabe/FreigabeEinstellungen'
import { FreigabePille } from '../freigabe/FreigabePille'
import { ganz } from '../ganz'
import { Landkarte } from '../landkarte/Landkarte'
import type { Nadel, Ziel } from '../landkarte/typen'
import { KARTE_MS, useMelden } from '../melden/useMelden'
import { usePartnerEbene } from '../partner/usePartnerEbene'
import type { Punkt, Wolke } from '../typen'
import { Bereiche } from './Bereiche'
import { FreundBlatt } from './FreundBlatt'
import { Freundeleiste } from './Freundeleiste'
import { Freundnadel, Haufennadel } from './Freundnadel'
import { HaufenBlatt } from './HaufenBlatt'
import { type Aufgetaucht, haufenVon, naeher } from './haufenVon'
import { statusText } from './statusText'
import { useEigenerOrt } from './useEigenerOrt'
import { useWolken } from './useWolken'

const KartenAvatarBlatt = nachgeladen(
  async () => (await import('../avatar/KartenAvatarBlatt')).KartenAvatarBlatt,
  ({ offen }) => offen,
)

/** The map's height: as much as a phone has, with the first friends below it. */
const hoehe = (fenster: number): number => Math.max(420, Math.round(fenster * 0.55))

/** Where friends are who show it, and where something is going on. */
export function KartenSeite() {
  const { me } = useKonto()
  const fenster = useWindowDimensions()
  const satz = useDaten('/me/karte', { alle: KARTE_MS, lesen: ganz })
  const wolken = useWolken()
  const ich = useEigenerOrt(satz.daten)
  const meldung = useMelden(satz.daten?.freigabe, satz.neuLaden)

  const [bild, setBild] = useState<Grenzen>()
  const zoom = bild?.z ?? 7
  const [ziel, setZiel] = useState<Ziel>()
  const [freund, setFreund] = useState<string>()
  const [haufen, setHaufen] = useState<readonly Aufgetaucht[]>()
  const [einstellen, setEinstellen] = useState(false)
  const [verwandeln, setVerwandeln] = useState(false)

  const hin = ({ lat, lon }: Punkt, naeher?: number) => setZiel({ lat, lon, zoom: naeher, n: Date.now() })
  const ebene = useErlebnisEbene(hin)
  const partner = usePartnerEbene(bild, ich)
  const chips = [...ebene.chips, ...partner.chips]

  function zeigen(wer: Aufgetaucht) {
    setHaufen(undefined)
    hin(wer)
    setFreund(wer.ich ? undefined : wer.user_id)
  }

  function auffalten(mehrere: Haufen<Aufgetaucht>) {
    const z = naeher(mehrere, zoom)
    if (z === undefined) setHaufen(mehrere.glieder)
    else hin(mehrere, z)
  }

  function nadel(mehrere: Haufen<Aufgetaucht>): Nadel {
    const [wer, ...andere] = mehrere.glieder
    if (!wer || andere.length)
      return {
        ...{ lat: mehrere.lat, lon: mehrere.lon, breite: 76, hoehe: 64, ankerX: 34, ankerY: 30 },
        key: `h${mehrere.glieder.map(({ user_id }) => user_id).sort()}`,
        label: t('ka.hier_n', '{n} Freunde hier', { n: mehrere.glieder.length }),
        onPress: () => auffalten(mehrere),
        inhalt: <Haufennadel glieder={mehrere.glieder} />,
      }
    // The age needs room beyond the face: its number says how much the place is worth.
    const breite = wer.zuletzt_min ? 112 : 76
    return {
      ...{
        lat: wer.lat,
        lon: wer.lon,
        breite,
        hoehe: wer.zuletzt_min ? 104 : 88,
        ankerX: breite / 2,
        ankerY: 30,
      },
      key: wer.ich ? 'ich' : wer.user_id,
      label: wer.ich ? t('app.du', 'Du') : `${t('gc.schreiben', 'Schreiben')}: ${wer.name}`,
      onPress: () => zeigen(wer),
      inhalt: <Freundnadel wer={wer} />,
    }
  }

  return (
    <Seite
      titel={t('ka.titel', 'Freunde-Karte')}
      zurueck="/(tabs)/matches"
      breite="liste"
      kopf={<Bereiche />}
      daten={satz}
      rechts={
        <KopfKnopf
          name="settings-outline"
          label={t('ka.einstellungen', 'Wer sieht mich?')}
          onPress={() => setEinstellen(true)}
        />
      }
    >
      {(daten) => {
        const { auf_karte, freigabe } = daten
        const hinweis = meldung || ebene.hinweis || partner.hinweis
        return (
          <>
            {chips.length ? <Rollreihe contentContainerStyle={stil.chips}>{chips}</Rollreihe> : null}
            {partner.filter}
            <Platz>
              {hinweis ? (
                <View style={stil.hinweis}>
                  <Hinweis text={hinweis} />
                </View>
              ) : null}
            </Platz>
            <Landkarte
              hoehe={hoehe(fenster.height)}
              start={(ich ? [ich] : auf_karte).flatMap(umgebung)}
              nadeln={[
                ...partner.nadeln,
                ...ebene.nadeln,
                ...haufenVon(daten, me?.id ?? '', ich, zoom).map(nadel),
              ]}
              ich={ich}
              wolken={wolken.an ? wolken.zellen : KEINE}
              ziel={ziel}
              // Whom it shows can wait for the finger: else each drag would end with a jolt.
              onAusschnitt={(neu) => startTransition(() => setBild(neu))}
              oben={<FreigabePille daten={daten} wolken={wolken} onPress={() => setEinstellen(true)} />}
              unten={<Freundeleiste freunde={auf_karte} onWahl={zeigen} />}
            />
            <View style={stil.fuss}>
              <Knopf
                leise={freigabe.modus !== 'aus'}
                titel={`📍 ${
                  freigabe.modus === 'aus'
                    ? t('ka.teilen_knopf', 'Meinen Standort teilen')
                    : t('ka.teilen_aendern', 'Wer sieht mich? Ändern')
                }`}
                onPress={() => setEinstellen(true)}
              />
            </View>
            {auf_karte.map((wer) => (
              <Listenzeile
                key={wer.user_id}
                bild={(groesse) => (
                  <Rund name={wer.name} uid={wer.user_id} foto={wer.foto} groesse={groesse} />
                )}
                name={wer.name}
                vorschau={statusText(wer)}
                onPress={() => zeigen(wer)}
              />
            ))}
            <View style={stil.fuss}>
              {!auf_karte.length && (
                <Schrift farbe="nebel">
                  {t('ka.leer', 'Gerade teilt keiner deiner Freunde seinen Standort.')}
                </Schrift>
              )}
              <Textknopf
                mittig
                titel={`🧍 ${t('ka.av_app', 'Karten-Avatar erstellen und bearbeiten')}`}
                onPress={() => setVerwandeln(true)}
              />
              <Schrift art="klein" farbe="nebel">
                {t(
                  'ka.datenschutz',
                  'Deine Freunde sehen nur einen ungefähren Ort (auf etwa 1 km gerundet) und nur, solange du teilst. Wir speichern keinen Verlauf — nur die letzte Position, und die ist weg, sobald du aufhörst. Nie aus geschützten Räumen, nie für Vorschläge oder Fremde.',
                )}
              </Schrift>
              <Schrift art="klein" farbe="nebel">
                {t(
                  'ka.wolken_ds',
                  'Die Wolken «Wo ist was los?» zählen nur, wer gerade teilt — grob auf etwa 5 km und erst ab 3 Personen, ohne Namen und ohne genaue Zahl.',
                )}
              </Schrift>
            </View>
            {ebene.blatt}
            {partner.blatt}
            <FreundBlatt
              freund={auf_karte.find(({ user_id }) => user_id === freund)}
              onZu={() => setFreund(undefined)}
            />
            <HaufenBlatt glieder={haufen} onWahl={zeigen} onZu={() => setHaufen(undefined)} />
            <KartenAvatarBlatt offen={verwandeln} onZu={() => setVerwandeln(false)} onNeu={satz.neuLaden} />
            <FreigabeEinstellungen
              daten={daten}
              offen={einstellen}
              onZu={() => setEinstellen(false)}
              geaendert={satz.neuLaden}
            />
          </>
        )
      }}
    </Seite>
  )
}

const KEINE: readonly Wolke[] = []

/** Some ten kilometres around a place: the map begins no nearer, even where all are at one. */
const umgebung = ({ lat, lon }: Punkt): Punkt[] =>
  [-0.05, 0.05].map((um) => ({ lat: lat + um, lon: lon + um }))

const stil = StyleSheet.create({
  chips: { gap: ABSTAND.s, paddingHorizontal: RAND, paddingVertical: ABSTAND.s },
  hinweis: { paddingHorizontal: RAND, paddingVertical: ABSTAND.s },
  fuss: { gap: ABSTAND.l, paddingHorizontal: RAND, paddingTop: ABSTAND.l, paddingBottom: ABSTAND.s },
})
