import { lazy, Suspense, useCallback, useState } from 'react'
import { useFokus } from '@/platform/useFokus'
import { Nacheinander } from '@/shell/kit/blatt/Nacheinander'
import type { ServerHinweis } from '../typen'
import { hinweiseLaden } from './hinweiseLaden'
import { welche } from './welche'

const HinweisKarte = lazy(async () => ({ default: (await import('./HinweisKarte')).HinweisKarte }))

interface Props {
  token: string
  nurAnstoss?: boolean
}

/** What the service has to say, one notice after the other, above the screen that holds it. */
export function HinweisePopup({ token, nurAnstoss }: Props) {
  const [stand, setStand] = useState<{ token: string; offene: readonly ServerHinweis[] }>()
  const geladen = stand?.token === token

  // Once for each account. What comes after the member has gone on waits for their return: another tab may show the same.
  useFokus(
    useCallback(() => {
      if (!token || geladen) return
      let da = true
      hinweiseLaden(token).then((alle) => da && setStand({ token, offene: welche(alle, nurAnstoss) }))
      return () => {
        da = false
      }
    }, [token, geladen, nurAnstoss]),
  )

  const [erster, ...weitere] = geladen ? stand.offene : []
  return erster ? (
    <Suspense>
      <Nacheinander>
        <HinweisKarte key={erster.id} hinweis={erster} weiter={() => setStand({ token, offene: weitere })} />
      </Nacheinander>
    </Suspense>
  ) : null
}
