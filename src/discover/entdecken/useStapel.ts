import { useState } from 'react'
import type { Erlebnis } from '@/experiences/typen'
import { api } from '@/shell/daten/api'
import { useDaten } from '@/shell/daten/useDaten'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import type { FuerDich, Modus, Vorschlag } from '../typen'
import { eventReihe, type Filter, offen, stapel } from './stapel'
import { weg } from './weg'

export interface Ort {
  modus: Modus
  raum: string
}

const NIEMAND: ReadonlySet<string> = new Set()

/** The deck: what the back end has to offer here, less what the member has answered. */
export function useStapel(raumDerAdresse?: string) {
  const { an } = useFunktionen()
  const [ort, setOrt] = useState<Ort>({ modus: 'vorschlaege', raum: raumDerAdresse ?? '' })
  const [adresse, setAdresse] = useState(raumDerAdresse)
  const [filter, setFilter] = useState<Filter>('alle')
  const [personenWeg, setPersonenWeg] = useState(NIEMAND)
  const [eventsWeg, setEventsWeg] = useState(NIEMAND)
  const [betriebeWeg, setBetriebeWeg] = useState(NIEMAND)
  /** Who was answered by mistake lies on top again. */
  const [vorn, setVorn] = useState<readonly Vorschlag[]>([])
  const [eventVorn, setEventVorn] = useState('')

  if (adresse !== raumDerAdresse) {
    setAdresse(raumDerAdresse)
    if (raumDerAdresse !== undefined) wechseln(ort.modus, raumDerAdresse)
  }

  function wechseln(modus: Modus, raum = '') {
    setFilter('alle')
    setVorn([])
    setOrt({ modus, raum })
  }

  const hier = weg({ ...ort })
  const seite = useDaten<FuerDich>(hier, {
    laden: async () => {
      const neu = await api<FuerDich>(hier)
      // Nobody of a room is among the picks: then all who are in it.
      if (ort.modus === 'vorschlaege' && ort.raum && neu.bereit && !neu.vorschlaege?.length) {
        setOrt({ modus: 'alle', raum: ort.raum })
      }
      return neu
    },
  })
  const lust = useDaten<{ lust?: { art: string } }>(an('lust') ? '/me/lust' : null).daten?.lust?.art ?? ''
  const erlebnisse = useDaten<{ erlebnisse?: Erlebnis[] }>(
    an('erlebnisse') ? weg({ raum: ort.raum }, '/me/erlebnisse') : null,
  )

  // Chips and header stay while another mode loads.
  const [stand, setStand] = useState(seite.daten)
  if (seite.daten && seite.daten !== stand) setStand(seite.daten)

  const geladen = seite.daten?.vorschlaege ?? []
  const personen = [
    ...vorn,
    ...geladen.filter(({ user_id }) => !vorn.some((k) => k.user_id === user_id)),
  ].filter(({ user_id }) => !personenWeg.has(user_id))
  const events = eventReihe((erlebnisse.daten?.erlebnisse ?? []).filter(offen)).sort(
    (a, b) => Number(b.id === eventVorn) - Number(a.id === eventVorn),
  )

  return {
    ...ort,
    filter,
    lust,
    seite,
    stand,
    personen,
    magDich: (stand?.mag_dich ?? []).filter(({ user_id }) => !personenWeg.has(user_id)),
    events,
    karten: stapel({
      ...ort,
      filter,
      lust,
      seite: seite.daten ?? {},
      personen,
      events,
      eventsWeg,
      betriebeWeg,
    }),
    wechseln,
    filtern(neuer: Filter) {
      // A filter holds for everybody: it leaves the room.
      if (ort.raum) wechseln(ort.modus)
      setFilter(neuer)
    },
    /** Somebody has their answer: no list asked for earlier brings them back. */
    personAus: (id: string) => setPersonenWeg((bisher) => new Set([...bisher, id])),
    personZurueck(person: Vorschlag, nachVorn = false) {
      setPersonenWeg((bisher) => ohne(bisher, person.user_id))
      if (nachVorn)
        setVorn((bisher) => [person, ...bisher.filter(({ user_id }) => user_id !== person.user_id)])
    },
    eventAus: (id: string) => setEventsWeg((bisher) => new Set([...bisher, id])),
    eventZurueck(id: string, nachVorn = false) {
      setEventsWeg((bisher) => ohne(bisher, id))
      if (nachVorn) setEventVorn(id)
    },
    betriebAus: (id: string) => setBetriebeWeg((bisher) => new Set([...bisher, id])),
    async neuMischen() {
      const neu = await api<FuerDich>(weg({ neu: 'true' }))
      setPersonenWeg(NIEMAND)
      await seite.ersetzen((bisher) => bisher && { ...neu, mag_dich: bisher.mag_dich })
    },
  }
}

export type Stapel = ReturnType<typeof useStapel>

const ohne = (menge: ReadonlySet<string>, id: string): ReadonlySet<string> =>
  new Set([...menge].filter((eine) => eine !== id))
