import type { RefObject } from 'react'
import type { TextInstance } from 'react-native'

/** Makes a text longer; a phone's lists grow downwards by themselves. */
export const aufklappen = (_text: RefObject<TextInstance | null>, tun: () => void): void => tun()
