import { Animated, Easing } from 'react-native'
import { NATIVER_TREIBER } from '@/platform/bewegung/nativerTreiber'

/** A shorter rest would pass unseen. */
const REST_MS = 200

/**
 * The one clock of the picture that shows, a story's or a snap's. Its bar moves by `anteil`, from 0 to 1, without being
 * drawn anew; `fertig` leads on.
 */
export function neueBilduhr(fertig: () => void) {
  const anteil = new Animated.Value(0)
  let bild = ''
  let dauer = 0
  let vergangen = 0
  /** Since when it runs. */
  let seit: number | undefined
  let wecker: ReturnType<typeof setTimeout> | undefined

  function anhalten(): void {
    if (seit === undefined) return
    clearTimeout(wecker)
    vergangen = Math.min(dauer, vergangen + Date.now() - seit)
    seit = undefined
    anteil.stopAnimation()
    anteil.setValue(vergangen / dauer)
  }

  function laufen(): void {
    if (seit !== undefined || !dauer) return
    seit = Date.now()
    const duration = Math.max(REST_MS, dauer - vergangen)
    Animated.timing(anteil, {
      toValue: 1,
      duration,
      easing: Easing.linear,
      useNativeDriver: NATIVER_TREIBER,
    }).start()
    wecker = setTimeout(() => {
      anhalten()
      fertig()
    }, duration)
  }

  function vonVorn(): void {
    const lief = seit !== undefined
    anhalten()
    vergangen = 0
    anteil.setValue(0)
    if (lief) laufen()
  }

  return {
    anteil,
    anhalten,
    vonVorn,
    /** What shows, how long it lasts, and whether its time passes. */
    zeigen(id: string, ms: number, laeuft: boolean): void {
      if (id !== bild || ms !== dauer) {
        anhalten()
        bild = id
        dauer = ms
        vonVorn()
      }
      if (laeuft) laufen()
      else anhalten()
    },
  }
}

export type Bilduhr = ReturnType<typeof neueBilduhr>
