import { useCallback, useState } from 'react'
import { nacheinander } from './nacheinander'
import type { Datensatz } from './useDaten'

type Schritt<T> = (stand: T) => T

/**
 * Changes to one record, each saved by itself. They go one after the other, each made from the state
 * after the one before. `sofort` is what the member sees until the back end has answered; what fails
 * is taken back and leaves its message until the next try. `aendern` answers whether it is saved.
 */
export function useAendern<T>(name: string, { daten, jetzt, ersetzen }: Datensatz<T>) {
  const [offen, setOffen] = useState<Schritt<T>[]>([])
  const [fehler, setFehler] = useState('')

  const aendern = useCallback(
    async (speichern: (stand: T) => Promise<T>, sofort?: Schritt<T>): Promise<boolean> => {
      const schritt: Schritt<T> = (stand) => sofort?.(stand) ?? stand
      setOffen((andere) => [...andere, schritt])
      setFehler('')
      try {
        await nacheinander(name, async () => {
          const stand = jetzt()
          if (stand === undefined) return
          const neu = await speichern(stand)
          await ersetzen(() => neu)
        })
        return true
      } catch (grund) {
        setFehler((grund as Error).message)
        return false
      } finally {
        setOffen((andere) => andere.filter((einer) => einer !== schritt))
      }
    },
    [name, jetzt, ersetzen],
  )

  const stand = daten === undefined ? undefined : offen.reduce<T>((bisher, schritt) => schritt(bisher), daten)
  return { stand, aendern, speichert: offen.length > 0, fehler }
}
