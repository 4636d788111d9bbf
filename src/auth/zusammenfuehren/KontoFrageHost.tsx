import { useEffect, useState } from 'react'
import { api } from '@/shell/daten/api'
import { nachgeladen } from '@/shell/nachgeladen'
import type { Kontofrage } from '../typen'

const KontoFrage = nachgeladen(async () => (await import('./KontoFrage')).KontoFrage)

/** Asks, once a sign-in, about an account that may be the member's too. */
export function KontoFrageHost({ token }: { token: string }) {
  const [frage, setFrage] = useState<Kontofrage['frage']>(null)

  useEffect(() => {
    let da = true
    // Named for the sign-in: whoever signs in next is asked anew.
    api<Kontofrage>('/me/konto-frage', 'GET', undefined, { token })
      .then((antwort) => da && setFrage(antwort.frage))
      .catch(() => undefined)
    return () => {
      da = false
      setFrage(null)
    }
  }, [token])

  return frage ? <KontoFrage frage={frage} onZu={() => setFrage(null)} /> : null
}
