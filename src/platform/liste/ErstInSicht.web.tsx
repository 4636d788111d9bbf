import { type ReactNode, useEffect, useRef, useState } from 'react'
import { View, type ViewInstance } from 'react-native'

/** A little before it comes into sight. */
const VORHER = '120px 0px'

export function ErstInSicht({ children }: { children: ReactNode }) {
  const ort = useRef<ViewInstance>(null)
  const [da, setDa] = useState(false)
  useEffect(() => {
    const marke = ort.current as unknown as HTMLElement | null
    if (!marke) return
    const waechter = new IntersectionObserver(
      (wechsel) => {
        if (!wechsel.some(({ isIntersecting }) => isIntersecting)) return
        waechter.disconnect()
        setDa(true)
      },
      // The margin counts around what scrolls, not around the window.
      { root: rolleUm(marke), rootMargin: VORHER },
    )
    waechter.observe(marke)
    return () => waechter.disconnect()
  }, [])
  // The box stays: with its gap gone, while the code is on its way, the page would slip away from under the finger.
  return <View ref={ort}>{da ? children : null}</View>
}

function rolleUm(marke: HTMLElement): HTMLElement | null {
  let rolle = marke.parentElement
  while (rolle && !/auto|scroll/.test(getComputedStyle(rolle).overflowY)) rolle = rolle.parentElement
  return rolle
}
