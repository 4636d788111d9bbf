import { type MouseEvent, type RefObject, useEffect } from 'react'
import type { ViewInstance } from 'react-native'

/** In a browser a pressed button would take the focus from the text field, and with it a phone's keyboard. */
export const fokusBleibt: object = { onMouseDown: (ereignis: MouseEvent) => ereignis.preventDefault() }

/** Enter would take the focus from the text field too, and a sheet would hand it to its close button. */
export const nachEnter = (): object => ({ blurOnSubmit: matchMedia('(pointer: coarse)').matches })

/** Keeps where the keyboard is; the answer brings it back there, unless it has found another place. */
export function fokusMerken(): () => void {
  // A mouse or finger needs no way back.
  const hier = document.querySelector<HTMLElement>(':focus-visible')
  return () => {
    const jetzt = document.activeElement
    // What has just been hidden keeps the focus until the next frame.
    if (jetzt === document.body || !jetzt?.getClientRects().length) hier?.focus()
  }
}

/** Hands the keyboard on, as the button that was pressed goes. */
export function fokusWeiter(an: RefObject<ViewInstance | null>): void {
  if (document.querySelector(':focus-visible')) an.current?.focus()
}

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

/** In a browser the mouse's right button and the keyboard's menu key do what a long press does. */
export const langdruck = (_name: string, aktion: () => void): object => ({
  onLongPress() {
    aktion()
    loslassenOhneKlick()
  },
  onContextMenu(ereignis: Event) {
    // A finger that rests long brings the menu too, which is then prevented already.
    if (ereignis.defaultPrevented) return
    ereignis.preventDefault()
    aktion()
  },
})

/** Letting go would click what has meanwhile come to stand below the finger. */
function loslassenOhneKlick(): void {
  const ende = new AbortController()
  const opt = { capture: true, signal: ende.signal }
  const schlucken = (klick: Event) => {
    klick.preventDefault()
    klick.stopPropagation()
    ende.abort()
  }
  window.addEventListener('click', schlucken, opt)
  // Not every release clicks: the next press or key is a new one.
  for (const neu of ['pointerdown', 'keydown']) window.addEventListener(neu, () => ende.abort(), opt)
}

// The browser presses buttons with the space bar by itself, but no check boxes, radios and tabs of ours.
export const leertaste = (onPress?: () => void): object => ({
  onKeyDown(ereignis: KeyboardEvent) {
    // The key may be meant for a button within.
    if (ereignis.key !== ' ' || ereignis.target !== ereignis.currentTarget) return
    ereignis.preventDefault()
    if (!ereignis.repeat) onPress?.()
  },
})

/** A link as browsers know it, to be copied too. The other site learns nothing of where it stood. */
export const linkImText = (ziel: string): object => ({
  href: ziel,
  hrefAttrs: { target: '_blank', rel: 'noopener noreferrer' },
  // It is none on the message around.
  onClick: (klick: MouseEvent) => klick.stopPropagation(),
  // The mouse's right button asks for the browser's menu, a resting finger for the message around.
  onContextMenu(ereignis: MouseEvent<HTMLElement, PointerEvent>) {
    if (ereignis.nativeEvent.pointerType !== 'touch') ereignis.stopPropagation()
  },
})

export const knopfImText: object = { role: 'button' }

/** Has the screen reader read all that a box holds as the Tab key reaches it; alone it would stay silent. */
export const alsGanzes = (kennung: string): object => ({
  id: kennung,
  role: 'article',
  'aria-labelledby': kennung,
})

/** In a browser the Tab key must pass it by as well. */
export const unterSchicht = (inert: boolean): object => ({ inert })
