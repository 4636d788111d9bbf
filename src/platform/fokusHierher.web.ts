import { type RefObject, useEffect } from 'react'
import type { ViewInstance } from 'react-native'

/**
 * Brings the keyboard to what appears far from where it was, and back when that goes: with the Tab key alone
 * it would be a long way. A mouse or finger finds it without.
 */
export function useFokusHierher(hier: RefObject<ViewInstance | null>): void {
  useEffect(() => {
    const vorher = document.activeElement as HTMLElement | null
    if (!vorher?.matches(':focus-visible:not(textarea)')) return
    hier.current?.focus()
    return () => {
      // Unless something else has taken it meanwhile, such as the text field for an answer.
      if (document.activeElement === document.body) vorher.focus()
    }
  }, [hier])
}
