import type { RefObject } from 'react'
import { flushSync } from 'react-dom'
import type { TextInstance } from 'react-native'

/** Makes a text longer. A list that hangs at its end would grow upwards, away from the words just read. */
export function aufklappen(text: RefObject<TextInstance | null>, tun: () => void): void {
  const element = text.current as unknown as HTMLElement
  const oben = () => element.getBoundingClientRect().top
  const vorher = oben()
  flushSync(tun)
  rollraum(element)?.scrollBy(0, oben() - vorher)
  // The button is gone, and would leave the keyboard nowhere.
  element.closest<HTMLElement>('[tabindex]')?.focus({ preventScroll: true })
}

function rollraum(element: HTMLElement): HTMLElement | null {
  const drueber = element.parentElement
  return !drueber || getComputedStyle(drueber).overflowY === 'auto' ? drueber : rollraum(drueber)
}
