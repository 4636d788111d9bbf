import { useQuery } from '@tanstack/react-query'
import { lazy, Suspense, useEffect, useState } from 'react'
import { sichtbar } from '@/platform/sichtbar'
import { immerWieder } from '@/shell/daten/immerWieder'
import { funktionenAbfrage } from '@/shell/konto/funktionen'
import type { WartenderAnruf } from '../typen'
import { beimAnstoss } from './anstoss'
import { beantwortet, beimBeantworten } from './beantwortet'
import { wartendeAnrufe } from './wartendeAnrufe'

const ALLE_MS = 5000

const Klingelt = lazy(() => import('./Klingelt').then(({ Klingelt }) => ({ default: Klingelt })))

/** Lets a call ring wherever in the app the member is. */
export function AnrufEingang({ token }: { token: string }) {
  const [anruf, setAnruf] = useState<WartenderAnruf>()
  const an = useQuery(funktionenAbfrage(token)).data?.gratis_chat?.an === true

  useEffect(() => {
    if (!an) return
    let da = true
    let gefragt = 0
    let gehoert = 0
    async function nachsehen() {
      if (!sichtbar()) return
      // A look waits for no earlier one, whose reply a change of network may have swallowed.
      const diese = ++gefragt
      try {
        const anrufe = await wartendeAnrufe(token)
        if (!da || diese < gehoert) return
        gehoert = diese
        setAnruf(anrufe.find(({ anruf_id }) => !beantwortet(anruf_id)))
      } catch {
        // The next look tells.
      }
    }
    nachsehen()
    const enden = [
      immerWieder(nachsehen, ALLE_MS),
      beimAnstoss(nachsehen),
      beimBeantworten(() =>
        setAnruf((bisher) => (bisher && beantwortet(bisher.anruf_id) ? undefined : bisher)),
      ),
    ]
    return () => {
      da = false
      setAnruf(undefined)
      for (const ende of enden) ende()
    }
  }, [token, an])

  return <Suspense fallback={null}>{anruf ? <Klingelt key={anruf.anruf_id} anruf={anruf} /> : null}</Suspense>
}
