import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react'
import { filmquelle } from '@/media/vollbild/filmquelle'
import type { Quelle } from '@/platform/medien/geschuetzt'
import { loslassen, vorausholen } from '@/platform/medien/vorausholen'
import type { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import { leitung } from '@/shell/daten/leitung'
import { pfad } from '@/shell/daten/pfad'
import type { Kurzvideo } from './typen'
import { neuerVorrat } from './vorrat'

/** So many of the next films are fetched ahead. */
const VORAUS = 2

/** Before a film that has not come, or broke off, is asked for again. */
const PAUSE_MS = 5000

/** Where a film plays from while it is not on this device. */
interface Strom {
  id: string
  quelle?: Quelle
}

const KEINER: Strom = { id: '' }

/** Fails with 404 once the member may no longer see it: its link says so, or else the record. */
async function quelleVon({ id, medien, link }: Kurzvideo): Promise<Quelle> {
  if (!link) await api(pfad`/kurzvideos/${id}`)
  return filmquelle(medien, link)
}

/** Where the film that shows plays from: this device, where it was fetched ahead, else the line. */
export function useVorrat(alle: readonly Kurzvideo[], stelle: number) {
  const [vorrat] = useState(() =>
    neuerVorrat<Kurzvideo>({
      holen: async (video, signal) => vorausholen(await quelleVon(video), signal),
      loslassen,
    }),
  )
  const hier = alle[stelle]
  const id = hier?.id ?? ''
  const vorher = alle[stelle - 1]?.id ?? ''
  const naechste = alle.slice(stelle + 1, stelle + 1 + VORAUS)
  const reihe = naechste.map((video) => video.id).join(' ')
  const da = useSyncExternalStore(vorrat.hoeren, () => vorrat.von(id))
  const [strom, setStrom] = useState(KEINER)
  const quelle = (strom.id === id && strom.quelle) || (da ? { uri: da } : undefined)
  const [weg, setWeg] = useState<ReadonlySet<string>>(new Set())
  const [versuch, setVersuch] = useState(0)

  const wollen = useEffectEvent(() => vorrat.wollen([id, vorher], naechste))
  // biome-ignore lint/correctness/useExhaustiveDependencies: other films are wanted.
  useEffect(() => wollen(), [id, vorher, reihe])
  useEffect(() => () => vorrat.wollen([], []), [vorrat])

  const holen = useEffectEvent(() => {
    if (!hier || vorrat.von(id)) return
    quelleVon(hier).then(
      // A slow answer to an earlier try must not begin the film anew.
      (neue) => setStrom((bisher) => (bisher.id === id && bisher.quelle ? bisher : { id, quelle: neue })),
      ({ status }: ApiFehler) => status === 404 && setWeg((bisher) => new Set(bisher).add(id)),
    )
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: each try asks anew.
  useEffect(() => holen(), [id, versuch])

  const fehlt = id !== '' && !quelle && !weg.has(id)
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

  return { quelle, weg, frei: vorrat.frei, abgerissen: () => setStrom(KEINER) }
}
