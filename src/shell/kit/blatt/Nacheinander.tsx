import { type ReactNode, use, useEffect, useState, useSyncExternalStore } from 'react'
import { hoererkreis } from '../../daten/hoererkreis'
import { SchirmVorn } from '../../wege/SchirmVorn'

const kreis = hoererkreis()
let wartende: readonly object[] = []
const dran = () => wartende[0]

/** Around what comes to the member by itself: where several do, each waits until the one before has been answered. */
export function Nacheinander({ children }: { children: ReactNode }) {
  const [ich] = useState(() => ({}))
  const vorn = use(SchirmVorn) !== false

  useEffect(() => {
    if (!vorn) return
    wartende = [...wartende, ich]
    kreis.melden()
    return () => {
      wartende = wartende.filter((einer) => einer !== ich)
      kreis.melden()
    }
  }, [ich, vorn])

  return useSyncExternalStore(kreis.hoeren, dran, dran) === ich ? children : null
}
