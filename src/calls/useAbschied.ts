import { type Href, useIsFocused, useRouter } from 'expo-router'
import { useEffect } from 'react'
import { zurueckOder } from '@/shell/kit/seite/zurueckOder'
import { bleibend } from '@/shell/wege/bleibend'
import { useZurueck } from '@/shell/wege/useZurueck'

interface Wie {
  /** The call's screen. */
  hier: Href
  vorbei: boolean
  /** So long the member reads why it is over; without it they close the screen themselves. */
  nachMs?: number
  /** Where it leads when no screen lies below. */
  sonst: Href
}

/** Keeps the member on a call's screen while it runs, and leads them back after it. The answer does so at once. */
export function useAbschied({ hier, vorbei, nachMs, sonst }: Wie): () => void {
  const router = useRouter()
  const vorn = useIsFocused()
  const verlassen = () => zurueckOder(router, sonst)

  useZurueck(!vorbei, () => undefined)

  // biome-ignore lint/correctness/useExhaustiveDependencies: A call stays where it is.
  useEffect(() => (vorbei ? undefined : bleibend.merken(hier)), [vorbei])

  // Behind another screen it waits until the member comes back.
  // biome-ignore lint/correctness/useExhaustiveDependencies: The way out stays the same.
  useEffect(() => {
    if (!vorbei || !vorn || nachMs === undefined) return
    const uhr = setTimeout(verlassen, nachMs)
    return () => clearTimeout(uhr)
  }, [vorbei, vorn, nachMs])

  return verlassen
}
