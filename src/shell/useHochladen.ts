import { useState } from 'react'
import { ApiFehler } from './ApiFehler'
import { apiForm } from './api'
import { type Datei, dateiForm } from './dateiForm'
import { useTun } from './useTun'

interface Auftrag<T> {
  weg: string
  datei: Datei
  method?: string
  /** Takes the reply; what it awaits belongs to the upload, such as loading the list that shows the file. */
  fertig: (antwort: T) => unknown
}

/** The back end has looked at the file and said no, as it would again. */
const abgelehnt = (grund: unknown): boolean =>
  grund instanceof ApiFehler && grund.status >= 400 && grund.status < 500

/**
 * Uploads, one at a time. `unterwegs` is the file on its way and `anteil` how much of it has left, from 0 to
 * 1. When it does not get through it stays there: `nochmal` sends it again, `verwerfen` gives it up.
 */
export function useHochladen() {
  const { tu, laeuft, fehler, setFehler } = useTun()
  const [unterwegs, setUnterwegs] = useState<Auftrag<never> | null>(null)
  const [anteil, setAnteil] = useState(0)

  const hochladen = <T>(auftrag: Auftrag<T>) =>
    tu(async () => {
      setUnterwegs(auftrag)
      setAnteil(0)
      const { weg, datei, method, fertig } = auftrag
      try {
        await fertig(await apiForm<T>(weg, await dateiForm(datei), method, setAnteil))
        setUnterwegs(null)
      } catch (grund) {
        if (abgelehnt(grund)) setUnterwegs(null)
        throw grund
      }
    })

  const nochmal = () => {
    if (unterwegs) hochladen(unterwegs)
  }

  const verwerfen = () => {
    setUnterwegs(null)
    setFehler('')
  }

  return { hochladen, nochmal, verwerfen, unterwegs, anteil, laeuft, fehler, setFehler }
}
