import { lazy, type ReactNode, Suspense, useState } from 'react'
import { type Rahmen, RahmenCtx } from './rahmen'
import { useWibo, type WiboLink } from './useWibo'

// Not `nachgeladen`, which fetches ahead: who has no guide never needs it.
const WiboFuehrung = lazy(async () => ({ default: (await import('./WiboFuehrung')).WiboFuehrung }))

export interface WiboProps extends WiboLink {
  /** So far above its usual place, where a button floats. */
  ueber?: number
}

/** A screen on which Pimo shows the way, for who has a guide. */
export function WiboRahmen({ ueber, children, ...link }: WiboProps & { children: ReactNode }) {
  const { stand, ort } = useWibo(link)
  const [rahmen, setRahmen] = useState<Rahmen>()
  return (
    <RahmenCtx value={rahmen}>
      {children}
      {stand ? (
        <Suspense>
          <WiboFuehrung {...{ stand, ort, ueber }} onRahmen={setRahmen} />
        </Suspense>
      ) : null}
    </RahmenCtx>
  )
}
