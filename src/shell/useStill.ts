import { useEffect, useState } from 'react'
import { AccessibilityInfo } from 'react-native'

/** The member has asked the system for less movement. */
export function useStill(): boolean {
  const [still, setStill] = useState(false)
  useEffect(() => {
    let gehoert = false
    const hoerer = AccessibilityInfo.addEventListener('reduceMotionChanged', (neu) => {
      gehoert = true
      setStill(neu)
    })
    // An answer that began before a change must not undo it.
    AccessibilityInfo.isReduceMotionEnabled()
      .then((an) => !gehoert && setStill(an))
      .catch(() => undefined)
    return () => hoerer.remove()
  }, [])
  return still
}
