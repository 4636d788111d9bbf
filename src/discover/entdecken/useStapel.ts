import { useIsFocused } from 'expo-router'
import { useState } from 'react'
import type { Erlebnis } from '@/experiences/typen'
import { api } from '@/shell/daten/api'
import { useDaten } from '@/shell/daten/useDaten'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import type { FuerDich, Modus, Vorschlag } from '../typen'
import { eventReihe, type Filter, offen, personPasst, stapel } from './stapel'
import { weg } from './weg'

interface Ort {
  modus: Modus
  raum: string
  filter: Filter
}

export type Seite = FuerDich & {
  /** When it was asked for. */
  gefragt: number
}

async function fragen(wo: string): Promise<Seite> {
  const gefragt = Date.now()
  return { ...(await api<FuerDich>(wo)), gefragt }
}

/** So often whoever waits for a photo's approval asks again. */
const PRUEFUNG_MS = 5000

const KEINE: ReadonlySet<string> = new Set()

/** The deck: what the back end has to offer here, less what the member has answered. */
export function useStapel(raumDerAdresse?: string) {
  const { an } = useFunktionen()
  const zuSehen = useIsFocused()
  const lust = useDaten<{ lust?: { art: string } }>(an('lust') ? '/me/lust' : null).daten?.lust?.art ?? ''
  const [gewaehlt, setOrt] = useState<Ort>({
    modus: 'vorschlaege',
    raum: raumDerAdresse ?? '',
    filter: 'alle',
  })
  // Whoever feels like nothing any more sees everybody again.
  const ort: Ort = gewaehlt.filter === 'lust' && !lust ? { ...gewaehlt, filter: 'alle' } : gewaehlt
  const { modus, raum } = ort
  const [adresse, setAdresse] = useState(raumDerAdresse)
  /** Who has their answer, and when it had arrived: lists asked for before still hold them. */
  const [personenWeg, setPersonenWeg] = useState<ReadonlyMap<string, number>>(new Map())
  const [eventsWeg, setEventsWeg] = useState(KEINE)
  const [betriebeWeg, setBetriebeWeg] = useState(KEINE)
  /** Who was answered by mistake lies on top again. */
  const [vorn, setVorn] = useState<readonly Vorschlag[]>([])
  const [eventVorn, setEventVorn] = useState('')

  if (adresse !== raumDerAdresse) {
    setAdresse(raumDerAdresse)
    if (raumDerAdresse !== undefined) wechseln(modus, raumDerAdresse)
  }

  function wechseln(neuer: Modus, neuerRaum = '') {
    setVorn([])
    setOrt({ modus: neuer, raum: neuerRaum, filter: 'alle' })
  }

  /** What a reply leads to, unless the member has gone elsewhere by then. */
  const vonSelbst = (neuer: Modus, neuerRaum = '') =>
    setOrt((jetzt) =>
      jetzt.modus === modus && jetzt.raum === raum
        ? { modus: neuer, raum: neuerRaum, filter: 'alle' }
        : jetzt,
    )

  const hier = weg({ modus, raum })
  const seite = useDaten<Seite>(hier, {
    alle: (stand) => (zuSehen && stand?.vorschau === 'foto' ? PRUEFUNG_MS : undefined),
    laden: async () => {
      const neu = await fragen(hier)
      // Nobody of a room is among the picks: then all who are in it.
      if (modus === 'vorschlaege' && raum && neu.bereit && !neu.vorschlaege?.length) vonSelbst('alle', raum)
      return neu
    },
  })
  const erlebnisse = useDaten<{ erlebnisse?: Erlebnis[] }>(
    an('erlebnisse') ? weg({ raum }, '/me/erlebnisse') : null,
  )

  // Chips and header stay while another mode loads.
  const [stand, setStand] = useState(seite.daten)
  if (seite.daten && seite.daten !== stand) setStand(seite.daten)

  const zuerst = vorn.filter(({ user_id }) => !personenWeg.has(user_id))
  const personen = [
    ...zuerst,
    ...offene(seite.daten?.vorschlaege, seite.daten, personenWeg).filter(
      ({ user_id }) => !zuerst.some((k) => k.user_id === user_id),
    ),
  ]
  const events = eventReihe((erlebnisse.daten?.erlebnisse ?? []).filter(offen)).sort(
    (a, b) => Number(b.id === eventVorn) - Number(a.id === eventVorn),
  )

  return {
    ...ort,
    lust,
    seite,
    stand,
    personen,
    magDich: offene(stand?.mag_dich ?? stand?.sehr_interessiert, stand, personenWeg),
    events,
    karten: stapel({
      ...ort,
      lust,
      seite: seite.daten ?? {},
      personen,
      events,
      eventsWeg,
      betriebeWeg,
    }),
    wechseln,
    vonSelbst,
    /** A filter holds for everybody: it leaves the room. */
    filtern: (neuer: Filter) => setOrt({ modus, raum: '', filter: neuer }),
    /** Somebody is being answered; once the answer has arrived, `seit` lets later lists bring them again. */
    personAus: (id: string, seit = Number.POSITIVE_INFINITY) =>
      setPersonenWeg((bisher) => new Map([...bisher, [id, seit]])),
    personZurueck(person: Vorschlag, nachVorn = false) {
      setPersonenWeg((bisher) => new Map([...bisher].filter(([id]) => id !== person.user_id)))
      if (nachVorn)
        setVorn((bisher) => [person, ...bisher.filter(({ user_id }) => user_id !== person.user_id)])
    },
    /** Lays somebody on top, whatever the filter holds back. */
    nachVorn(person: Vorschlag) {
      if (!personPasst(ort.filter, person, lust)) setOrt({ ...ort, filter: 'alle' })
      setVorn((bisher) => [person, ...bisher.filter(({ user_id }) => user_id !== person.user_id)])
    },
    eventAus: (id: string) => setEventsWeg((bisher) => new Set([...bisher, id])),
    eventZurueck: (id: string) => setEventsWeg((bisher) => ohne(bisher, id)),
    /** An event is open again: a list loaded since its answer lacks it. */
    async eventNachVorn(id: string) {
      await erlebnisse.neuLaden()
      setEventsWeg((bisher) => ohne(bisher, id))
      setEventVorn(id)
    },
    betriebAus: (id: string) => setBetriebeWeg((bisher) => new Set([...bisher, id])),
    async neuMischen() {
      const neu = await fragen(weg({ neu: 'true' }))
      setVorn([])
      await seite.ersetzen((bisher) => bisher && { ...neu, mag_dich: bisher.mag_dich })
    },
  }
}

export type Stapel = ReturnType<typeof useStapel>

/** Those of a list who had no answer yet when it was asked for. */
const offene = <T extends Vorschlag>(
  leute: readonly T[] = [],
  { gefragt = 0 }: Partial<Seite> = {},
  beantwortet: ReadonlyMap<string, number>,
) => leute.filter(({ user_id }) => (beantwortet.get(user_id) ?? 0) < gefragt)

const ohne = (menge: ReadonlySet<string>, id: string): ReadonlySet<string> =>
  new Set([...menge].filter((eine) => eine !== id))
