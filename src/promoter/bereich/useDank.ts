import { useEffect, useState } from 'react'

const DANK_MS = 2200

/** For a moment after `danken` a button says that it has worked. */
export function useDank(): { gedankt: boolean; danken: () => void } {
  const [mal, setMal] = useState(0)
  useEffect(() => {
    if (!mal) return
    const uhr = setTimeout(() => setMal(0), DANK_MS)
    return () => clearTimeout(uhr)
  }, [mal])
  return { gedankt: mal > 0, danken: () => setMal((bisher) => bisher + 1) }
}
