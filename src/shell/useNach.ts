import { useEffect, useState } from 'react'

/** Who waits less than this would only see something flash. */
export const GEDULD_S = 0.3

/** True once so many seconds have passed; never without a number above 0. */
export function useNach(sekunden = 0): boolean {
  const [vorbei, setVorbei] = useState(false)
  useEffect(() => {
    if (sekunden <= 0) return
    const uhr = setTimeout(() => setVorbei(true), sekunden * 1000)
    return () => clearTimeout(uhr)
  }, [sekunden])
  return vorbei
}
