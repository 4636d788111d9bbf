import { abstuerzeFangen } from '@/platform/app/absturz'
import { alsFehler } from './alsFehler'
import { berichten } from './berichten'

let anzeigen: ((fehler: Error, bericht: Promise<boolean>) => void) | null = null

/** The one function that shows a failure on the screen, as long as there is one. */
export function fehlerAnzeigen(funktion: typeof anzeigen): void {
  anzeigen = funktion
}

// As this file loads, before anything else of the app runs.
abstuerzeFangen((was, fatal, weiter) => {
  const zeigen = anzeigen
  const bericht = berichten(was, { art: zeigen ? 'global' : 'start', fatal })
  if (!fatal) return weiter()
  if (zeigen) return zeigen(alsFehler(was), bericht)
  // The system ends the app: the report has to be out by then.
  bericht.finally(weiter)
})
