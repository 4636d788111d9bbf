import { useEffect } from 'react'
import { useFunktionen } from '../konto/useFunktionen'
import { darstellungLaden } from './darstellung'

/** Keeps the account's appearance in step with its feature switch. */
export function DarstellungSync() {
  const { an, geladen } = useFunktionen()
  const waehlbar = an('darstellung_waehlen')

  useEffect(() => {
    if (!geladen) return
    darstellungLaden(waehlbar).catch((fehler: Error) =>
      console.warn('Darstellung nicht geladen —', fehler.message),
    )
  }, [geladen, waehlbar])

  return null
}
