import type { RefObject } from 'react'
import { flushSync } from 'react-dom'
import type { TextInstance } from 'react-native'
import { HIERBLEIBEN } from './liste/platzHalten'

/** Makes a text longer. A list at its end would stay there, away from the words just read. */
export function aufklappen(text: RefObject<TextInstance | null>, tun: () => void): void {
  const element = text.current as unknown as HTMLElement
  flushSync(tun)
  rollraum(element)?.dispatchEvent(new Event(HIERBLEIBEN))
  // The button is gone, and would leave the keyboard nowhere.
  element.closest<HTMLElement>('[tabindex]')?.focus({ preventScroll: true })
}

function rollraum(element: HTMLElement): HTMLElement | null {
  const drueber = element.parentElement
  return !drueber || getComputedStyle(drueber).overflowY === 'auto' ? drueber : rollraum(drueber)
}
