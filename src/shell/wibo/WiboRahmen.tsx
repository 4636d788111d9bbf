import { lazy, type ReactNode, Suspense, useCallback, useMemo, useState } from 'react'
import { RahmenCtx } from './rahmen'
import { schrittVon } from './schritt'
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
  const melden = useCallback((id: string, da: boolean) => {
    setZiele((bisher) => (da ? [...bisher, id] : bisher.filter((eines) => eines !== id)))
  }, [])
  const aktiv = stand && !stand.ausgeblendet ? schrittVon(stand)?.app_ziel : undefined
  const platz = stand ? hoehe : 0
  const rahmen = useMemo(() => ({ aktiv, platz, melden }), [aktiv, platz, melden])
  return (
    <RahmenCtx value={rahmen}>
      {children}
      {stand ? (
        <Suspense>
          <Wegweiser {...{ stand, ort, ziele, ueber }} onPlatz={setHoehe} />
        </Suspense>
      ) : null}
    </RahmenCtx>
  )
}
