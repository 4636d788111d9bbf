import { useState } from 'react'
import type { Datei } from '@/platform/dateiTeil'
import { ApiFehler } from './ApiFehler'
import { apiForm } from './api'
import { dateiForm } from './dateiForm'
import { neuerName } from './neuerName'
import { useTun } from './useTun'

interface Auftrag<T> {
  /** The same for each try. */
  name: string
  weg: string
  datei: Datei
  method?: string
  /** Takes the reply; what it awaits belongs to the upload, such as loading the list that shows the file. */
  fertig: (antwort: T) => unknown
}

interface Wunsch<T> extends Omit<Auftrag<T>, 'datei' | 'name'> {
  /** The file, or the member's choice of one: null when they cancel. */
  datei: Datei | Promise<Datei | null>
}

/** The back end has looked at the file and said no, as it would again. */
const abgelehnt = (grund: unknown): boolean =>
  grund instanceof ApiFehler && grund.status >= 400 && grund.status < 500

/**
 * Uploads, one at a time: none may be started while there is one `unterwegs`. `anteil` is how much of it has
 * left, from 0 to 1. When it does not get through it stays there: `nochmal` sends it again, `verwerfen` gives
 * it up.
 */
export function useHochladen() {
  const { tu, laeuft, fehler, setFehler } = useTun()
  const [unterwegs, setUnterwegs] = useState<Auftrag<never> | null>(null)
  const [anteil, setAnteil] = useState(0)

  const senden = <T>(auftrag: Auftrag<T>) =>
    tu(async () => {
      setUnterwegs(auftrag)
      setAnteil(0)
      const { name, weg, datei, method, fertig } = auftrag
      try {
        await fertig(await apiForm<T>(weg, await dateiForm(datei), method, setAnteil, name))
        setUnterwegs(null)
      } catch (grund) {
        if (abgelehnt(grund)) setUnterwegs(null)
        throw grund
      }
    })

  async function hochladen<T>({ datei, ...auftrag }: Wunsch<T>) {
    setFehler('')
    try {
      const gewaehlt = await datei
      if (gewaehlt) await senden({ ...auftrag, datei: gewaehlt, name: neuerName() })
    } catch (grund) {
      setFehler((grund as Error).message)
    }
  }

  const nochmal = () => {
    if (unterwegs) senden(unterwegs)
  }

  const verwerfen = () => {
    setUnterwegs(null)
    setFehler('')
  }

  return { hochladen, nochmal, verwerfen, unterwegs, anteil, laeuft, fehler, setFehler }
}
