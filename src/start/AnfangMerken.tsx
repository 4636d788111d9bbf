import { useEffect } from 'react'
import { anfangMerken } from '@/platform/anfang'
import { useKonto } from '@/shell/konto/KontoProvider'
import { useStartziel } from './useStartziel'

/** Lets the next start begin where this one would end now. */
export function AnfangMerken() {
  const { token, me } = useKonto()
  const ziel = useStartziel()

  useEffect(() => {
    if (!token) anfangMerken(null)
    // Groups are the route table's own, no part of an address.
    else if (me && ziel) anfangMerken(String(ziel).replace(/\/\(\w+\)/g, ''))
  }, [token, me, ziel])

  return null
}
