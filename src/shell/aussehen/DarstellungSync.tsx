import { useEffect } from 'react'
import { beiSicht } from '@/platform/sichtbar'
import { useKonto } from '../konto/KontoProvider'
import { useFunktionen } from '../konto/useFunktionen'
import { darstellungAbmelden, darstellungLaden } from './darstellung'

/** Keeps the account's appearance in step with its feature switch, and with what the member chose on other devices. */
export function DarstellungSync() {
  const { token } = useKonto()
  const { an, geladen } = useFunktionen()
  const waehlbar = an('darstellung_waehlen')

  useEffect(() => {
    if (!token || !geladen) return
    const laden = () =>
      darstellungLaden(waehlbar).catch((fehler: Error) =>
        console.warn('Darstellung nicht geladen —', fehler.message),
      )
    laden()
    return beiSicht((da) => da && laden())
  }, [token, geladen, waehlbar])

  // biome-ignore lint/correctness/useExhaustiveDependencies: It ends with the account's token.
  useEffect(() => darstellungAbmelden, [token])

  return null
}
