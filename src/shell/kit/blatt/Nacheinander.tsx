import { type ReactNode, use, useEffect, useState, useSyncExternalStore } from 'react'
import { hoererkreis } from '../../daten/hoererkreis'
import { bleibend } from '../../wege/bleibend'
import { SchirmVorn } from '../../wege/SchirmVorn'
import { VonSelbst } from './VonSelbst'

const kreis = hoererkreis()
let wartende: readonly object[] = []
const dran = () => wartende[0]

/**
 * Around what comes to the member by itself: where several do, each waits until the one before has been answered, and
 * all wait for the end of a call, to which they would bar the way back.
 */
export function Nacheinander({ children }: { children: ReactNode }) {
  const [ich] = useState(() => ({}))
  const imAnruf = useSyncExternalStore(bleibend.hoeren, bleibend.ort, bleibend.ort) !== undefined
  const vorn = use(SchirmVorn) !== false && !imAnruf

  useEffect(() => {
    if (!vorn) return
    wartende = [...wartende, ich]
    kreis.melden()
    return () => {
      wartende = wartende.filter((einer) => einer !== ich)
      kreis.melden()
    }
  }, [ich, vorn])

  const ichBins = useSyncExternalStore(kreis.hoeren, dran, dran) === ich
  return ichBins ? <VonSelbst>{children}</VonSelbst> : null
}
