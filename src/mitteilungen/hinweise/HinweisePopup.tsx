import { lazy, Suspense, useEffect, useState } from 'react'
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
  const [offene, setOffene] = useState<readonly ServerHinweis[]>([])

  useEffect(() => {
    if (!token) return
    let da = true
    hinweiseLaden(token).then((alle) => da && setOffene(welche(alle, nurAnstoss)))
    return () => {
      da = false
      setOffene([])
    }
  }, [token, nurAnstoss])

  const [erster] = offene
  return erster ? (
    <Suspense>
      <HinweisKarte key={erster.id} hinweis={erster} weiter={() => setOffene(offene.slice(1))} />
    </Suspense>
  ) : null
}
