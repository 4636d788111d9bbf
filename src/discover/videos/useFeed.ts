import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react'
import { api } from '@/shell/daten/api'
import { leitung } from '@/shell/daten/leitung'
import { pfad } from '@/shell/daten/pfad'
import { angehaengt, geaendert, gehtZuEnde, nachVorn, ohne, type Stand } from './feed'
import type { Kurzvideo, Kurzvideoseite } from './typen'

/** The videos that the member swipes through; `erstes` is one that a link names. */
export function useFeed(erstes: string | undefined, melden: (fehler: string) => void) {
  const [{ alle, stelle }, setStand] = useState<Stand>({ alle: [], stelle: 0 })
  const setAlle = useCallback(
    (neu: (bisher: Stand['alle']) => Stand['alle']) =>
      setStand((bisher) => ({ ...bisher, alle: neu(bisher.alle) })),
    [],
  )
  const [laedt, setLaedt] = useState(true)
  const weiter = useRef<Kurzvideoseite['weiter']>(0)
  const besetzt = useRef(false)

  const laden = useCallback(async () => {
    const ab = weiter.current ?? undefined
    if (besetzt.current || ab === undefined) return
    besetzt.current = true
    setLaedt(true)
    try {
      const seite = await api<Kurzvideoseite>(pfad`/kurzvideos/feed?ab=${ab}`)
      weiter.current = seite.weiter
      setAlle((bisher) => angehaengt(bisher, seite.videos ?? []))
    } catch (grund) {
      melden((grund as Error).message)
    }
    besetzt.current = false
    setLaedt(false)
  }, [melden, setAlle])

  const anfangen = useEffectEvent(async () => {
    if (erstes) {
      besetzt.current = true
      await api<Kurzvideo>(pfad`/kurzvideos/${erstes}`).then(
        (video) => setAlle((bisher) => nachVorn(bisher, video)),
        (grund: Error) => melden(grund.message),
      )
      besetzt.current = false
    }
    await laden()
  })
  useEffect(() => {
    anfangen()
  }, [])

  const zuEnde = alle.length > 0 && gehtZuEnde(alle.length, stelle)
  // Anew with each video, so that a page that has failed is asked for again.
  // biome-ignore lint/correctness/useExhaustiveDependencies: `stelle` and the length are the steps.
  useEffect(() => {
    if (zuEnde) laden()
  }, [zuEnde, stelle, alle.length, laden])
  useEffect(() => leitung.hoeren(laden), [laden])

  return {
    alle,
    stelle,
    laedt,
    zu: useCallback((neue: number) => setStand((bisher) => ({ ...bisher, stelle: neue })), []),
    aendern: useCallback(
      (id: string, neu: Partial<Kurzvideo>) => setAlle((bisher) => geaendert(bisher, id, neu)),
      [setAlle],
    ),
    ohne: (weg: (video: Kurzvideo) => boolean) => setStand((bisher) => ohne(bisher, weg)),
    zuerst: (video: Kurzvideo) => setStand((bisher) => ({ alle: nachVorn(bisher.alle, video), stelle: 0 })),
  }
}
