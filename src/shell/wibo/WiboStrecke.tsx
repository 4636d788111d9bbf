import { use } from 'react'
import { RahmenCtx, type Strecke } from './rahmen'

/** A `WiboZiel` that no single element holds, such as the rows of a long list. Lies over what scrolls. */
export function WiboStrecke(strecke: Strecke) {
  const rahmen = use(RahmenCtx)
  return rahmen ? <rahmen.Streckenrand {...strecke} /> : null
}
