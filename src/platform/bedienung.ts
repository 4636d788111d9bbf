import type { RefObject } from 'react'
import { Linking, type PressableProps, type ViewInstance } from 'react-native'

/** A phone's text field keeps the keyboard while a button beside it is pressed. */
export const fokusBleibt: object = {}

/** A phone's keyboard goes with Enter, and shows what lay below it. */
export const nachEnter = (): object => ({})

/** A phone's own screen reader keeps its place. */
export const fokusMerken = () => (): void => undefined

/** It finds its next place by itself. */
export const fokusWeiter = (_an: RefObject<ViewInstance | null>): void => undefined

/** A phone's screen reader hears of what appears by its live text, and is led nowhere. */
export const useFokusHierher = (_hier: RefObject<ViewInstance | null>): void => undefined

/** A long press on a `Pressable`; `name` tells the screen reader what it does. */
export const langdruck = (name: string, aktion: () => void): PressableProps => ({
  onLongPress: aktion,
  accessibilityActions: [{ name: 'longpress', label: name }],
  onAccessibilityAction: aktion,
})

/** Phones press with fingers: nothing to add. */
export const leertaste = (_onPress?: () => void): object => ({})

/** Makes words in a text a link, which opens in the browser or in the app that handles it. */
export const linkImText = (ziel: string): object => ({
  role: 'link',
  suppressHighlighting: true,
  onPress: () => Linking.openURL(ziel).catch(() => undefined),
})

/** Makes words in a text a button. TalkBack reaches nothing within a text but links. */
export const knopfImText: object = { role: 'link', suppressHighlighting: true }

/** A phone's screen reader reads all that a pressable box holds by itself. */
export const alsGanzes = (_kennung: string): object => ({})

/** What lies below a see-through layer: the screen reader finds the layer alone. */
export const unterSchicht = (an: boolean): object => ({ 'aria-hidden': an })
