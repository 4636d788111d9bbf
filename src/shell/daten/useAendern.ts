import { useCallback, useEffect, useState } from 'react'
import { useFokus } from '@/platform/useFokus'
import { nacheinander } from './senden/nacheinander'
import type { Datensatz } from './useDaten'

type Schritt<T> = (stand: T) => T

const BESTAETIGT_MS = 1500

/**
 * Changes to one record, each saved by itself. They go one after the other, each made from the state
 * after the one before. `sofort` is what the member sees until the back end has answered; what fails
 * is taken back and leaves its message until the next try or visit, in `fehler` or where `melden` puts it. `aendern`
 * answers whether it is saved, and `gespeichert` says so for a moment once nothing is on its way any more.
 */
export function useAendern<T>(
  { weg, daten, jetzt, ersetzen }: Datensatz<T>,
  melden?: (fehler: string) => void,
) {
  const [offen, setOffen] = useState<Schritt<T>[]>([])
  const [eigener, setEigener] = useState('')
  const setFehler = melden ?? setEigener
  const [gespeichert, setGespeichert] = useState(0)

  useEffect(() => {
    if (!gespeichert) return
    const ende = setTimeout(() => setGespeichert(0), BESTAETIGT_MS)
    return () => clearTimeout(ende)
  }, [gespeichert])

  // Whoever comes back finds the record as it is, and nothing of an old failure.
  useFokus(useCallback(() => () => setFehler(''), [setFehler]))

  const aendern = useCallback(
    async (speichern: (stand: T) => Promise<T>, sofort?: Schritt<T>): Promise<boolean> => {
      const schritt: Schritt<T> = (stand) => sofort?.(stand) ?? stand
      setOffen((andere) => [...andere, schritt])
      setFehler('')
      try {
        return await nacheinander(`${weg}`, async () => {
          const stand = jetzt()
          // Signed out meanwhile: there is nothing to change any more.
          if (stand === undefined) return false
          const neu = await speichern(stand)
          await ersetzen(() => neu)
          // Counted, so that each save lights the sign anew.
          setGespeichert((bisher) => bisher + 1)
          return true
        })
      } catch (grund) {
        setFehler((grund as Error).message)
        return false
      } finally {
        setOffen((andere) => andere.filter((einer) => einer !== schritt))
      }
    },
    [weg, jetzt, ersetzen, setFehler],
  )

  const stand = daten === undefined ? undefined : offen.reduce<T>((bisher, schritt) => schritt(bisher), daten)
  const speichert = offen.length > 0
  return { stand, aendern, speichert, gespeichert: gespeichert > 0 && !speichert, fehler: eigener }
}
