import type { Href } from 'expo-router'
import { steht } from '@/shell/wege/steht'

/** Where a new photo or film begins. */
export const zurKamera = (): Href => (steht('/kamera') ? '/kamera' : '/story-neu')
