import { createContext, type ReactNode, use, useEffect, useSyncExternalStore } from 'react'
import { hoererkreis } from '../../daten/hoererkreis'
import { SchirmVorn } from '../../wege/SchirmVorn'

/** What goes before every other layer: a call that the member is in, and before it one that rings. */
const RAENGE = { keiner: 0, anruf: 1, klingelt: 2 }
type Rang = keyof typeof RAENGE

const RangHier = createContext<Rang>('keiner')
const kreis = hoererkreis()
let da: readonly Rang[] = []

const vorderster = (): Rang => da.reduce((a, b) => (RAENGE[b] > RAENGE[a] ? b : a), 'keiner')

interface Props {
  rang: Rang
  /** Only what the member sees goes before. */
  an?: boolean
  children: ReactNode
}

/** Hides the layers of all others while it is there; those opened within it show. */
export function Vorrang({ rang, an = true, children }: Props) {
  useEffect(() => {
    if (!an) return
    da = [...da, rang]
    kreis.melden()
    return () => {
      da = da.toSpliced(da.indexOf(rang), 1)
      kreis.melden()
    }
  }, [rang, an])
  return <RangHier value={rang}>{children}</RangHier>
}

/** Where a layer lies: `verdeckt` by a call, or with its screen behind another one. */
export function useVorrang() {
  const rang = use(RangHier)
  const schirm = use(SchirmVorn)
  const vorn = useSyncExternalStore(kreis.hoeren, vorderster, vorderster)
  return {
    verdeckt: schirm === false || RAENGE[rang] < RAENGE[vorn],
    zuoberst: rang === 'klingelt',
    imSchirm: schirm !== undefined,
  }
}

/** For what is asked at this moment: it belongs to whatever is in front. */
export const rangJetzt = vorderster
