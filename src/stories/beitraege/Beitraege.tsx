import { useRef, useState } from 'react'
import { type ScrollViewInstance, StyleSheet, View } from 'react-native'
import { Liste } from '@/platform/liste/Liste'
import { mitLeerem } from '@/shell/daten/mitLeerem'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { Chip } from '@/shell/kit/feld/Chip'
import { Suchfeld } from '@/shell/kit/feld/Suchfeld'
import { Knopf } from '@/shell/kit/Knopf'
import { Rollreihe } from '@/shell/kit/Rollreihe'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Seite } from '@/shell/kit/seite/Seite'
import { useZiehen } from '@/shell/kit/seite/useZiehen'
import { useKonto } from '@/shell/konto/KontoProvider'
import { ABSTAND, BREITE, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'
import type { Beitraege as Satz } from '../typen'
import { Ansicht } from './Ansicht'
import { FAECHER, type Fach, fachText } from './faecher'
import { Kachel } from './Kachel'
import { Rueckblicke } from './Rueckblicke'
import { suchtext, trifft } from './suche'
import { PinDialog } from './tresor/PinDialog'
import { useTresor } from './tresor/useTresor'

const lesen = (antwort: Satz) =>
  mitLeerem(antwort, { aktiv: [], archiv: [], album: [], privat: [], rueckblick: [] })

/** The member's own stories: those that run, and all that they have kept. */
export function Beitraege() {
  const satz = useDaten('/me/beitraege', { lesen })
  const konto = useKonto().me?.id ?? ''
  const gehen = useGehen()
  const ziehen = useZiehen(satz.neuLaden)
  const { tu, laeuft, fehler } = useTun()
  const [gewaehlt, setFach] = useState<Fach>('aktiv')
  const [suche, setSuche] = useState('')
  const leiste = useRef<ScrollViewInstance>(null)
  const tresor = useTresor(konto, () => {
    setFach('privat')
    leiste.current?.scrollToEnd()
    // Before a code had come from here, it held nothing.
    void satz.neuLaden()
  })
  // Shut, the private area leaves nothing in sight.
  const fach = gewaehlt === 'privat' && !tresor.offen ? 'aktiv' : gewaehlt

  const alle = satz.daten?.[fach] ?? []
  const texte = alle.map(suchtext)
  const gezeigt = alle.filter((_, i) => trifft(texte[i] ?? '', suche))
  const zeilen = paarweise(gezeigt)
  const [ansicht, ansehen] = useState('')
  const angesehen = alle.find(({ id }) => id === ansicht)

  const tun = (tat: () => Promise<unknown>) =>
    void tu(async () => {
      try {
        await tat()
      } finally {
        // Also after a refusal: another device may have been there first.
        await satz.neuLaden()
      }
    })

  const neueStory = t('ui.neu_story', 'Story')
  const worte = fachText(fach)

  const kopf = (
    <View style={stil.kopf}>
      <Rueckblicke alle={satz.daten?.rueckblick ?? []} />
      <View style={stil.rand}>
        <Suchfeld
          wert={suche}
          onChange={setSuche}
          hinweis={t('sg.mb_suche', 'Suchen: Ort, Datum, Event')}
          style={{ backgroundColor: F.pflaume }}
        />
      </View>
      <Schrift art="neben" farbe="nebel" style={stil.rand}>
        {worte.text}
      </Schrift>
      {satz.daten && !gezeigt.length ? (
        <View style={[stil.rand, stil.leer]}>
          <Schrift aria-live="polite">
            {suche.trim() && alle.length ? t('gc.nichts_gefunden', 'Nichts gefunden.') : worte.leer}
          </Schrift>
          {fach === 'aktiv' ? (
            <Knopf icon="add" titel={neueStory} onPress={() => gehen('/story-neu')} />
          ) : null}
        </View>
      ) : null}
    </View>
  )

  return (
    <Seite
      titel={t('mb.titel', 'Meine Beiträge')}
      zurueck="/(tabs)/profil"
      breite="liste"
      rechts={<Rundknopf icon="add" label={neueStory} onPress={() => gehen('/story-neu')} />}
      daten={satz}
      umrisse="karten"
      fehler={fehler}
      rolltSelbst
    >
      {(daten) => (
        <>
          <Rollreihe ref={leiste} style={stil.leiste} contentContainerStyle={stil.mitte}>
            <View role="tablist" style={stil.reiter}>
              {FAECHER.map((eines) => {
                const anzahl = eines !== 'privat' || tresor.offen ? daten[eines].length : 0
                const { titel } = fachText(eines)
                return (
                  <Chip
                    key={eines}
                    rolle="tab"
                    text={anzahl ? `${titel} · ${anzahl}` : titel}
                    an={eines === fach}
                    onPress={() =>
                      eines === 'privat' && !tresor.offen ? void tresor.oeffnen() : setFach(eines)
                    }
                  />
                )
              })}
            </View>
          </Rollreihe>
          <Liste
            // Each begins at its top.
            key={fach}
            data={zeilen}
            wahl={`${fach} ${suche}`}
            extraData={laeuft}
            keyExtractor={([erster]) => erster?.id ?? ''}
            keyboardShouldPersistTaps="handled"
            ListHeaderComponent={kopf}
            refreshControl={ziehen}
            contentContainerStyle={stil.inhalt}
            renderItem={({ item }) => (
              <View style={stil.zeile}>
                {item.map((beitrag) => (
                  <Kachel key={beitrag.id} {...{ beitrag, fach, laeuft }} onAnsehen={ansehen} onTun={tun} />
                ))}
              </View>
            )}
          />
          {angesehen ? (
            <Ansicht beitrag={angesehen} einmal={fach === 'privat'} onZu={() => ansehen('')} />
          ) : null}
          {tresor.zugang ? (
            <PinDialog
              konto={konto}
              zugang={tresor.zugang}
              onZugang={tresor.setZugang}
              onAuf={tresor.auf}
              onZu={() => tresor.setZugang(undefined)}
            />
          ) : null}
        </>
      )}
    </Seite>
  )
}

const paarweise = <T,>(alle: readonly T[]): T[][] =>
  alle.flatMap((_, i) => (i % 2 ? [] : [alle.slice(i, i + 2)]))

const stil = StyleSheet.create({
  leiste: { flexGrow: 0, flexShrink: 0 },
  mitte: { flexGrow: 1, justifyContent: 'center' },
  reiter: {
    flexDirection: 'row',
    gap: ABSTAND.s,
    width: '100%',
    maxWidth: BREITE.liste,
    paddingHorizontal: RAND,
    paddingVertical: ABSTAND.m,
  },
  kopf: {
    width: '100%',
    maxWidth: BREITE.liste,
    alignSelf: 'center',
    gap: ABSTAND.m,
    paddingBottom: ABSTAND.l,
  },
  rand: { marginHorizontal: RAND },
  leer: { alignItems: 'flex-start', gap: ABSTAND.m, paddingTop: ABSTAND.l },
  inhalt: { paddingBottom: ABSTAND.xxl },
  zeile: {
    flexDirection: 'row',
    gap: ABSTAND.m,
    width: '100%',
    maxWidth: BREITE.liste,
    alignSelf: 'center',
    paddingHorizontal: RAND,
    paddingBottom: ABSTAND.xl,
  },
})
