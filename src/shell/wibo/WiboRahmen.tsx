import { lazy, type ReactNode, Suspense, useCallback, useMemo, useState } from 'react'
import { RahmenCtx } from './rahmen'
import { useWibo, type WiboLink } from './useWibo'

// Not `nachgeladen`, which fetches ahead: who has no guide never needs it.
const Wegweiser = lazy(async () => ({ default: (await import('./Wegweiser')).Wegweiser }))

export interface WiboProps extends WiboLink {
  /** So far above its usual place, where a button floats. */
  ueber?: number
}

/** A screen on which Pimo shows the way, for who has a guide. */
export function WiboRahmen({ ueber = 0, children, ...link }: WiboProps & { children: ReactNode }) {
  const { stand, ort } = useWibo(link)
  const [ziele, setZiele] = useState<readonly string[]>([])
  const [hoehe, setHoehe] = useState(0)
  const melden = useCallback((id: string) => {
    setZiele((bisher) => [...bisher, id])
    return () => setZiele((bisher) => bisher.filter((eines) => eines !== id))
  }, [])
  // An unknown one is the first.
  const schritt = stand?.schritte.find(({ id }) => id === stand.schritt) ?? stand?.schritte[0]
  const aktiv = stand?.ausgeblendet ? undefined : schritt?.app_ziel
  const platz = schritt ? hoehe : 0
  const rahmen = useMemo(() => ({ aktiv, platz, melden }), [aktiv, platz, melden])
  return (
    <RahmenCtx value={rahmen}>
      {children}
      {stand && schritt ? (
        <Suspense>
          <Wegweiser {...{ stand, schritt, ort, ziele, ueber }} onPlatz={setHoehe} />
        </Suspense>
      ) : null}
    </RahmenCtx>
  )
}
