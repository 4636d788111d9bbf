import { useEffect, useState } from 'react'
import { laufzeit } from '@/shell/schreibweise/zeit'

/** For how long the two have talked. */
export function Dauer({ seit }: { seit: number }) {
  const [jetzt, setJetzt] = useState(Date.now)
  useEffect(() => {
    const uhr = setInterval(() => setJetzt(Date.now()), 1000)
    return () => clearInterval(uhr)
  }, [])
  return laufzeit(Math.max(0, Math.floor((jetzt - seit) / 1000)))
}
