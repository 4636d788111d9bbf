import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Erlebnis } from '@/experiences/typen'
import { useDaten } from '@/shell/daten/useDaten'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Chip } from '@/shell/kit/feld/Chip'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { ABSTAND, RAND } from '@/shell/masse'
import { beginn } from '@/shell/schreibweise/beginn'
import { t } from '@/shell/texte'
import { R } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'
import type { Kartenebene, Nadel } from '../landkarte/typen'
import type { Punkt } from '../typen'
import { aufKarteZeigen, type Ortsfilter } from './filter'
import { useGemerkte } from './useGemerkte'

const FILTER: readonly Ortsfilter[] = ['heute', 'events', 'erlebnisse', 'partner_events', 'raeume', 'gemerkt']

const filterText = (filter: Ortsfilter): string =>
  ({
    heute: t('sg.ka_heute', 'Heute'),
    events: t('pe.events', 'Events'),
    erlebnisse: t('sg.ka_erlebnisse', 'Erlebnisse'),
    partner_events: `🏪 ${t('sg.ka_partner_events', 'Partner-Events')}`,
    raeume: t('pe.raeume', 'Räume'),
    gemerkt: `★ ${t('sg.ka_gemerkt', 'Gemerkt')}`,
  })[filter]

/** What members can join, as a layer of the map. `zeigen` moves the map to a place. */
export function useErlebnisEbene(zeigen: (ort: Punkt) => void): Kartenebene {
  const { an } = useFunktionen()
  const [filter, setFilter] = useState<Ortsfilter>()
  const [offen, setOffen] = useState<string>()
  const satz = useDaten<{ erlebnisse?: Erlebnis[] }>(an('erlebnisse') && filter ? '/me/erlebnisse' : null)
  const { gemerkte, merken } = useGemerkte()
  const alle = satz.daten?.erlebnisse ?? []
  const gezeigt = filter ? aufKarteZeigen(alle, filter, gemerkte) : []
  if (!an('erlebnisse')) return { chips: [], nadeln: [] }
  return {
    chips: FILTER.map((einer) => (
      <Chip
        key={einer}
        text={filterText(einer)}
        an={einer === filter}
        onPress={() => setFilter(einer === filter ? undefined : einer)}
      />
    )),
    nadeln: gezeigt.map((eines) =>
      alsNadel(eines, (ort) => {
        zeigen(ort)
        setOffen(eines.id)
      }),
    ),
    hinweis:
      satz.fehler ||
      (satz.daten && filter && !gezeigt.length
        ? t('sg.ka_nichts', 'Hier gibt es gerade nichts auf der Karte.')
        : undefined),
    blatt: (
      <ErlebnisBlatt
        erlebnis={alle.find(({ id }) => id === offen)}
        onZu={() => setOffen(undefined)}
        gemerkt={gemerkte.includes(offen ?? '')}
        onMerken={merken}
      />
    ),
  }
}

function alsNadel(eines: Erlebnis, onPress: (ort: Punkt) => void): Nadel {
  const { id, titel, art, partner_event, kunden_raum, treffpunkt } = eines
  const ort = { lat: treffpunkt.lat ?? 0, lon: treffpunkt.lon ?? 0 }
  const zeichen = art === 'tour' ? '⛰' : partner_event ? '🏪' : kunden_raum ? '⬡' : '📅'
  return {
    ...ort,
    key: `o${id}`,
    breite: 150,
    hoehe: 34,
    ankerX: 75,
    ankerY: 34,
    label: titel,
    onPress: () => onPress(ort),
    inhalt: <Schild text={`${zeichen} ${titel}`} />,
  }
}

const Schild = ({ text }: { text: string }): ReactNode => (
  <View style={stil.schild}>
    <Schrift groesse={12} staerke={700} farbe="#ffffff" numberOfLines={1}>
      {text}
    </Schrift>
  </View>
)

interface BlattProps {
  erlebnis?: Erlebnis
  onZu: () => void
  gemerkt: boolean
  onMerken: (id: string) => void
}

function ErlebnisBlatt({ erlebnis, onZu, gemerkt, onMerken }: BlattProps) {
  const gehen = useGehen()
  const seite = { pathname: '/erlebnis/[id]', params: { id: erlebnis?.id ?? '' } } as const
  return (
    <Blatt
      offen={erlebnis !== undefined}
      titel={erlebnis?.titel}
      unter={[erlebnis && beginn(erlebnis), erlebnis?.treffpunkt.name].filter(Boolean).join(' · ')}
      onClose={onZu}
    >
      {erlebnis && (
        <View style={stil.blatt}>
          <Knopf
            titel={t('sg.ka_ansehen', 'Ansehen')}
            onPress={() => {
              onZu()
              gehen(seite)
            }}
          />
          <Knopf
            leise
            titel={gemerkt ? `★ ${t('sg.ka_gemerkt', 'Gemerkt')}` : `☆ ${t('sg.ka_merken', 'Merken')}`}
            onPress={() => onMerken(erlebnis.id)}
          />
        </View>
      )}
    </Blatt>
  )
}

const stil = StyleSheet.create({
  schild: {
    alignSelf: 'center',
    maxWidth: 150,
    paddingHorizontal: 10,
    paddingVertical: 7,
    borderRadius: R.pille,
    borderWidth: 1,
    borderColor: 'rgba(255,255,255,.4)',
    backgroundColor: 'rgba(22,10,28,.9)',
  },
  blatt: { gap: ABSTAND.m, paddingHorizontal: RAND, paddingTop: ABSTAND.s },
})
