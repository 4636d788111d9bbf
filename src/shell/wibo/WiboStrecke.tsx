import { lazy, type RefObject, Suspense, use, useEffect } from 'react'
import type { ViewInstance } from 'react-native'
import { RahmenCtx } from './rahmen'

const Streckenrand = lazy(async () => ({ default: (await import('./Streckenrand')).Streckenrand }))

type Marke = RefObject<ViewInstance | null>

interface Props {
  id: string
  /** It reaches from one mark to the other, as far as it is in sight. */
  von: Marke
  bis: Marke
}

/** A `WiboZiel` that no single element holds, such as the rows of a long list. Lies over what scrolls. */
export function WiboStrecke({ id, von, bis }: Props) {
  const { aktiv, melden } = use(RahmenCtx)
  useEffect(() => {
    melden(id, true)
    return () => melden(id, false)
  }, [id, melden])
  if (aktiv !== id) return null
  return (
    <Suspense>
      <Streckenrand von={von} bis={bis} />
    </Suspense>
  )
}
