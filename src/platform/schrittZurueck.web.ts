import { useEffect, useEffectEvent, useRef } from 'react'

/** Stands in the history where the steps of a screen begin. */
const VOR = 'vorSchritt'

/**
 * A later step has an entry of its own in the browser's history. It bears the router's mark of the screen, for which
 * nothing has changed, whichever of the two the browser shows.
 */
export function useSchrittZurueck(schritt: string | undefined, zurueck: () => void): () => Promise<void> {
  const drin = useRef(false)
  const einen = useEffectEvent(zurueck)

  useEffect(() => {
    function hoeren({ state }: PopStateEvent) {
      if (!state?.[VOR]) return
      history.replaceState({ ...state, [VOR]: undefined }, '')
      if (!drin.current) return
      drin.current = false
      einen()
    }
    window.addEventListener('popstate', hoeren)
    return () => window.removeEventListener('popstate', hoeren)
  }, [])

  const hinaus = useRef(async () => {
    if (!drin.current) return
    drin.current = false
    const da = new Promise((fertig) => window.addEventListener('popstate', fertig, { once: true }))
    history.back()
    await da
  }).current

  useEffect(() => {
    if (!schritt) void hinaus()
    else if (!drin.current) {
      drin.current = true
      const { state } = history
      history.replaceState({ ...state, [VOR]: true }, '')
      history.pushState(state, '')
    }
  }, [schritt, hinaus])

  return hinaus
}
