import { useSyncExternalStore } from 'react'
import { AccessibilityInfo } from 'react-native'

let an = false

function hoeren(melden: () => void) {
  const setzen = (neu: boolean) => {
    an = neu
    melden()
  }
  const hoerer = AccessibilityInfo.addEventListener('screenReaderChanged', setzen)
  AccessibilityInfo.isScreenReaderEnabled().then(setzen, () => undefined)
  return () => hoerer.remove()
}

/** Whether the screen is read aloud: what goes on by itself would go too fast. */
export const useVorleser = (): boolean => useSyncExternalStore(hoeren, () => an)

/** For something that answers to touches of its own kind: a screen reader knows taps alone. */
export const vorgelesenerTipp = (tun: () => void): object => ({ accessible: true, onAccessibilityTap: tun })
