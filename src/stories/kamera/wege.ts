import type { Href } from 'expo-router'
import { steht } from '@/shell/wege/steht'
import type { Wisch } from './sucher/gesten'

/** Where a sweep over the picture leads; nowhere while that has no screen. */
export function wischZiel(wohin: Wisch, mitStories: boolean): Href | undefined {
  const ziele: Record<Wisch, Href> = {
    rechts: '/(tabs)/matches',
    links: mitStories ? '/(tabs)/statusreiter' : '/aktuelles',
    oben: '/beitraege',
  }
  return steht(ziele[wohin]) ? ziele[wohin] : undefined
}
