import { type ComponentProps, lazy, Suspense } from 'react'
import { useZiel } from './rahmen'
import type { Streckenrand as Rand } from './Streckenrand'

const Streckenrand = lazy(async () => ({ default: (await import('./Streckenrand')).Streckenrand }))

/** A `WiboZiel` that no single element holds, such as the rows of a long list. Lies over what scrolls. */
export function WiboStrecke({ id, ...strecke }: ComponentProps<typeof Rand> & { id: string }) {
  return useZiel(id) ? (
    <Suspense>
      <Streckenrand {...strecke} />
    </Suspense>
  ) : null
}
