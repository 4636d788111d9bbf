import { useNavigation } from 'expo-router'
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { api } from '@/shell/daten/api'
import { mitLeerem } from '@/shell/daten/mitLeerem'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useAnkunft } from '@/shell/useAnkunft'
import { AnlassKarte } from './AnlassKarte'
import { PlanenBlatt } from './PlanenBlatt'
import type { Anlaesse, Raumumfragen, Vorlage } from './typen'
import { UmfrageBlatt } from './UmfrageBlatt'
import { UmfrageKarte } from './UmfrageKarte'

/** Of the polls that are over, the latest. */
const ARCHIV = 3

interface Props {
  /** The room's number. */
  raumId: string
  /** An experience that shall be repeated; empty without one. */
  wieder: string
  /** Nobody writes there, or only its hosts: what stands can still be voted about. */
  zu?: boolean
}

/** Where the members of a room find a date and vote about whatever they like. */
export function RaumPlanen({ raumId, wieder, zu }: Props) {
  const anlaesse = useDaten(pfad`/me/kunden-raeume/${raumId}/anlaesse`, {
    lesen: (antwort: Anlaesse) => mitLeerem(antwort, { anlaesse: [] }),
  })
  const umfragen = useDaten<Raumumfragen>(pfad`/me/kunden-raeume/${raumId}/umfragen`)
  const [meldung, melden] = useState('')
  const [vorlage, setVorlage] = useState<Vorlage>()
  const [fragt, setFragt] = useState(false)
  useWieder(wieder, setVorlage, melden)

  const laden = () => {
    melden('')
    return Promise.all([anlaesse.neuLaden(), umfragen.neuLaden()])
  }
  // A notice leads here of what was not there yet.
  useAnkunft(['events'], () => void laden())
  const { laufend = [], archiv = [] } = umfragen.daten ?? {}
  const karten = [...laufend, ...archiv.slice(0, ARCHIV)]
  const leer = anlaesse.daten?.anlaesse.length === 0 && umfragen.daten !== undefined && !karten.length
  const fehler = meldung || anlaesse.fehler || umfragen.fehler

  return (
    <View style={stil.block}>
      <View style={stil.kopf}>
        <Schrift role="heading" aria-level={2} art="blatt">
          🗳 {t('anl.titel', 'Gemeinsam planen')}
        </Schrift>
        <Schrift art="neben" farbe="nebel">
          {t(
            'anl.text',
            'Termine und Orte vorschlagen, alle stimmen ab — PIMO zeigt, wann die meisten können.',
          )}
        </Schrift>
      </View>
      {zu ? null : (
        <View style={stil.reihe}>
          <Knopf
            klein
            leise={!leer}
            icon="calendar"
            titel={t('anl.planen', 'Anlass planen')}
            onPress={() => setVorlage({})}
            style={stil.halb}
          />
          <Knopf
            klein
            leise
            icon="stats-chart"
            titel={t('anl.abstimmung', 'Abstimmung')}
            onPress={() => setFragt(true)}
            style={stil.halb}
          />
        </View>
      )}
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
      {leer ? (
        <Schrift art="neben" farbe="nebel">
          {t('anl.leer', 'Noch nichts geplant. Schlag ein paar Termine vor — die anderen stimmen ab.')}
        </Schrift>
      ) : null}
      {anlaesse.daten?.anlaesse.map((anlass) => (
        <AnlassKarte key={anlass.id} a={anlass} onNeu={laden} />
      ))}
      {karten.map((umfrage) => (
        <UmfrageKarte key={umfrage.id} u={umfrage} raumId={raumId} onNeu={laden} />
      ))}
      {vorlage ? (
        <PlanenBlatt
          raumId={raumId}
          vorlage={vorlage}
          onZu={() => setVorlage(undefined)}
          onFertig={() => {
            setVorlage(undefined)
            void laden()
          }}
        />
      ) : null}
      {fragt ? (
        <UmfrageBlatt
          raumId={raumId}
          onZu={() => setFragt(false)}
          onFertig={() => {
            setFragt(false)
            void laden()
          }}
        />
      ) : null}
    </View>
  )
}

/** Begins a plan to meet again, once: whoever comes back to the room finds it as they left it. */
function useWieder(wieder: string, beginnen: (vorlage: Vorlage) => void, melden: (fehler: string) => void) {
  const navigation = useNavigation<{ setParams: (neu: { wieder?: string }) => void }>()
  const geladen = useEffectEvent((vorlage: Vorlage) => {
    navigation.setParams({ wieder: undefined })
    beginnen(vorlage)
  })
  const gescheitert = useEffectEvent(melden)
  useEffect(() => {
    if (!wieder) return
    let noch = true
    api<Vorlage>(pfad`/me/erlebnisse/${wieder}/wieder`).then(
      (vorlage) => noch && geladen(vorlage),
      (grund: Error) => noch && gescheitert(grund.message),
    )
    return () => {
      noch = false
    }
  }, [wieder])
}

const stil = StyleSheet.create({
  block: { gap: ABSTAND.m },
  kopf: { gap: ABSTAND.xs },
  reihe: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
  halb: { flexGrow: 1 },
})
