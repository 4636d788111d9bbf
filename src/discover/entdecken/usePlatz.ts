import { useWindowDimensions } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { EINFACH_SCHRIFT, useEinfach } from '@/shell/einfach/einfach'

/** From this height on the screen has room for every choice above the cards. */
const WAHL = 800
/** … and for those who like the member as well as for all that only greets or suggests. */
const ALLES = 940

/** What stands above the cards: on a low screen the rest gives way, so that a person is never a mere strip. */
export function usePlatz(jemandWartet: boolean) {
  const { height } = useWindowDimensions()
  const { top, bottom } = useSafeAreaInsets()
  const einfach = useEinfach()
  const hoehe = (height - top - bottom) / (einfach ? EINFACH_SCHRIFT : 1)
  const wahl = hoehe >= WAHL
  const gruss = !jemandWartet || hoehe >= ALLES
  return { wahl, gruss, pimo: gruss && (wahl || !einfach) }
}
