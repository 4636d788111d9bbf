import { useSyncExternalStore } from 'react'
import { AccessibilityInfo } from 'react-native'
import { hoererkreis } from './daten/hoererkreis'

let still = false
let gehoert = false
const kreis = hoererkreis()

function merken(neu: boolean) {
  still = neu
  kreis.melden()
}

// Asked for at the start, so that the first thing that moves knows already.
AccessibilityInfo.addEventListener('reduceMotionChanged', (neu) => {
  gehoert = true
  merken(neu)
})
AccessibilityInfo.isReduceMotionEnabled()
  // An answer that began before a change must not undo it.
  .then((an) => !gehoert && merken(an))
  .catch(() => undefined)

/** The member has asked the system for less movement. */
export const useStill = (): boolean => useSyncExternalStore(kreis.hoeren, () => still)
