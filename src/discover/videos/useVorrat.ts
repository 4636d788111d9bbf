import { useEffect, useState, useSyncExternalStore } from 'react'
import { loslassen, vorausholen } from '@/platform/medien/vorausholen'
import type { ApiFehler } from '@/shell/daten/ApiFehler'
import { adresse } from '@/shell/daten/adresse'
import { api } from '@/shell/daten/api'
import { leitung } from '@/shell/daten/leitung'
import { pfad } from '@/shell/daten/pfad'
import type { Kurzvideo } from './typen'
import { neuerVorrat } from './vorrat'

/** So many of the next films are fetched ahead. */
const VORAUS = 2

/** Before a film that has not come, or broke off, is asked for again. */
const PAUSE_MS = 5000

const KEINER = { id: '', uri: '' }

/** Its own address is good for a while only, and for as long as the member may see it. */
const filmadresse = async (id: string): Promise<string> =>
  adresse((await api<{ url: string }>(pfad`/kurzvideos/${id}/link`)).url)

/** Where the film that shows plays from: this device, where it was fetched ahead, else the line. */
export function useVorrat(alle: readonly Kurzvideo[], stelle: number) {
  const [vorrat] = useState(() =>
    neuerVorrat({
      holen: async (id, signal) => vorausholen(await filmadresse(id), signal),
      loslassen,
    }),
  )
  const id = alle[stelle]?.id ?? ''
  const [vorher, ...naechste] = [alle[stelle - 1], ...alle.slice(stelle + 1, stelle + 1 + VORAUS)].map(
    (video) => video?.id ?? '',
  )
  const reihe = naechste.join(' ')
  const hier = useSyncExternalStore(vorrat.hoeren, () => vorrat.von(id))
  /** Where it plays from the line. */
  const [strom, setStrom] = useState(KEINER)
  const uri = (strom.id === id && strom.uri) || hier || ''
  const [weg, setWeg] = useState<ReadonlySet<string>>(new Set())
  const [versuch, setVersuch] = useState(0)

  useEffect(() => {
    vorrat.wollen([id, vorher ?? ''], reihe.split(' ').filter(Boolean))
  }, [vorrat, id, vorher, reihe])
  useEffect(() => () => vorrat.wollen([], []), [vorrat])

  // biome-ignore lint/correctness/useExhaustiveDependencies: each try asks anew.
  useEffect(() => {
    if (!id || vorrat.von(id)) return
    filmadresse(id).then(
      // A slow answer to an earlier try must not begin the film anew.
      (neu) => setStrom((bisher) => (bisher.id === id && bisher.uri ? bisher : { id, uri: neu })),
      ({ status }: ApiFehler) => status === 404 && setWeg((bisher) => new Set(bisher).add(id)),
    )
  }, [vorrat, id, versuch])

  const fehlt = id !== '' && !uri && !weg.has(id)
  useEffect(() => {
    if (!fehlt) return
    const nochmal = () => setVersuch((bisher) => bisher + 1)
    const uhr = setInterval(nochmal, PAUSE_MS)
    const ende = leitung.hoeren(nochmal)
    return () => {
      clearInterval(uhr)
      ende()
    }
  }, [fehlt])

  return { uri, weg, frei: vorrat.frei, abgerissen: () => setStrom(KEINER) }
}
