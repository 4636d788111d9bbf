import { useEffect, useState, useSyncExternalStore } from 'react'
import { loslassen, vorausholen } from '@/platform/medien/vorausholen'
import { adresse } from '@/shell/daten/adresse'
import { api } from '@/shell/daten/api'
import { leitung } from '@/shell/daten/leitung'
import { pfad } from '@/shell/daten/pfad'
import type { Kurzvideo } from './typen'
import { neuerVorrat } from './vorrat'

/** So many of the next films are fetched ahead. */
const VORAUS = 2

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
  const [leitungsweg, setLeitungsweg] = useState({ id: '', uri: '' })
  const [versuch, setVersuch] = useState(0)

  useEffect(() => {
    vorrat.wollen([id, vorher ?? ''], reihe.split(' ').filter(Boolean))
  }, [vorrat, id, vorher, reihe])
  useEffect(() => () => vorrat.wollen([], []), [vorrat])

  // biome-ignore lint/correctness/useExhaustiveDependencies: each try asks anew.
  useEffect(() => {
    if (!id || vorrat.von(id)) return
    let gebraucht = true
    filmadresse(id).then(
      (uri) => gebraucht && setLeitungsweg({ id, uri }),
      () => undefined,
    )
    return () => {
      gebraucht = false
    }
  }, [vorrat, id, versuch])

  const nochmal = () => setVersuch((bisher) => bisher + 1)
  useEffect(() => leitung.hoeren(() => setVersuch((bisher) => bisher + 1)), [])

  const gestreamt = leitungsweg.id === id ? leitungsweg.uri : ''
  // A film that has begun from the line goes on from there.
  return { uri: gestreamt || hier || '', frei: vorrat.frei, nochmal }
}
