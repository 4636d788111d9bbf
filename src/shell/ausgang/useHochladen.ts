import { useEffect, useRef, useState } from 'react'
import type { Datei } from '@/platform/datei/dateiTeil'
import { neuerName } from '../daten/senden/neuerName'
import { ausgang } from './ausgang'
import { haengt, stocktText } from './haengt'
import { useWartende } from './useWartende'

interface Wunsch {
  weg: string
  method?: string
  /** The file, or the member's choice of one: null when they cancel. */
  datei: Datei | Promise<Datei | null>
}

/**
 * Uploads of one kind, one after the other. They go by the outbox: whoever leaves the screen or the app finds them
 * again in `wartende`. `fertig` takes a reply that comes while the screen is open; what it awaits belongs to the
 * upload, such as loading the list that shows the file.
 */
export function useHochladen<T>(reihe: string, fertig: (antwort: T, weg: string) => unknown) {
  const alle = useWartende(reihe)
  const [abschluss, setAbschluss] = useState('')
  const [fehler, setFehler] = useState('')
  const jetzt = useRef(fertig)
  jetzt.current = fertig

  useEffect(
    () =>
      ausgang.beiAnkunft(async ({ id, reihe: andere, ruf }, antwort) => {
        if (andere !== reihe) return
        setAbschluss(id)
        await jetzt.current(antwort as T, ruf.weg)
        ausgang.gezeigt(id)
      }),
    [reihe],
  )

  async function hochladen({ datei, ...ruf }: Wunsch) {
    setFehler('')
    try {
      const gewaehlt = await datei
      if (!gewaehlt) return
      // Each makes a record in the list of its kind.
      const fundort = { weg: ruf.weg, wie: {} }
      ausgang.dazu({ id: neuerName(), reihe, ruf: { ...ruf, datei: gewaehlt }, bild: null, fundort })
    } catch (grund) {
      setFehler((grund as Error).message)
    }
  }

  const wartende = alle.filter(({ id, angekommen }) => !angekommen || id === abschluss)
  const erster = wartende.find(haengt)
  return {
    hochladen,
    wartende,
    fehler: fehler || (erster ? (erster.fehler ?? stocktText()) : ''),
    setFehler,
  }
}
