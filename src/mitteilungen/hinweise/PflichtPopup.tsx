import { useSegments } from 'expo-router'
import { lazy, Suspense, useEffect, useState } from 'react'
import { beiSicht } from '@/platform/sichtbar'
import { Nacheinander } from '@/shell/kit/blatt/Nacheinander'
import type { ServerHinweis } from '../typen'
import { hinweiseLaden } from './hinweiseLaden'

const Pflichthinweis = lazy(async () => ({ default: (await import('./Pflichthinweis')).Pflichthinweis }))

/** Notices that must be read, wherever the member is at rest; in the middle of a chat they wait. */
export function PflichtPopup({ token }: { token: string }) {
  const [offene, setOffene] = useState<readonly ServerHinweis[]>([])
  const [bereich] = useSegments() as string[]

  useEffect(() => {
    let da = true
    const laden = () =>
      hinweiseLaden(token).then((alle) => da && setOffene(alle.filter(({ pflicht }) => pflicht)))
    laden()
    const ende = beiSicht((sichtbar) => void (sichtbar && laden()))
    return () => {
      da = false
      ende()
    }
  }, [token])

  const [erster] = offene
  if (!erster || (bereich !== '(tabs)' && bereich !== 'promoter')) return null
  const weiter = () => setOffene((alle) => alle.filter(({ id }) => id !== erster.id))
  return (
    <Suspense>
      <Nacheinander>
        <Pflichthinweis key={erster.id} hinweis={erster} weiter={weiter} />
      </Nacheinander>
    </Suspense>
  )
}
