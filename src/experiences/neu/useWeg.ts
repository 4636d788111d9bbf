import { useEffect, useState } from 'react'
import { modusFuerRaum } from '@/map/ansicht/striche'
import type { Punkt } from '@/map/typen'
import { api } from '@/shell/daten/api'
import { t } from '@/shell/texte'
import type { Route } from '../typen'

/** So long nothing may change before the way is asked for. */
const RUHE_MS = 800

interface Weg {
  linie: readonly Punkt[]
  /** Why it is no more than straight lines. */
  hinweis: string
}

/** The way between these places: along roads or paths for a tour, else straight. */
export function useWeg(punkte: readonly Punkt[], raum: string, tour: boolean): Weg {
  const [gefunden, setGefunden] = useState<Weg>()
  const modus = modusFuerRaum(raum)
  const fragt = tour && punkte.length > 1
  const was = JSON.stringify(punkte)
  // Else a place that was taken out would be back on the map with the next one.
  if (!fragt && gefunden) setGefunden(undefined)

  useEffect(() => {
    if (!fragt) return
    let gilt = true
    const uhr = setTimeout(async () => {
      const orte: Punkt[] = JSON.parse(was)
      const weg = await api<Route>('/me/routen', 'POST', { modus, punkte: orte }).then(alsWeg, (fehler) => ({
        linie: orte,
        hinweis: `${antwortetNicht()} (${fehler.message})`,
      }))
      // The places may have changed again.
      if (gilt) setGefunden(weg)
    }, RUHE_MS)
    return () => {
      gilt = false
      clearTimeout(uhr)
    }
  }, [fragt, modus, was])

  return gefunden ?? { linie: punkte, hinweis: '' }
}

const alsWeg = ({ geometrie = [], luftlinie, hinweis }: Route): Weg => ({
  linie: geometrie.map(([lat, lon]) => ({ lat, lon })),
  hinweis: luftlinie
    ? hinweis === 'anbieter_fehler'
      ? antwortetNicht()
      : t(
          'tk.luftlinie',
          'Luftlinie — noch kein Routendienst eingerichtet. Die Linie verbindet nur die Punkte, ohne Strassen und ohne Fahrzeit.',
        )
    : '',
})

const antwortetNicht = (): string =>
  t(
    'tk.luftlinie_fehler',
    'Luftlinie — der Routendienst antwortet gerade nicht. Die Linie verbindet nur die Punkte, ohne Strassen und ohne Fahrzeit.',
  )
