import type { Href } from 'expo-router'
import type { Wisch } from './sucher/gesten'

/** Where a sweep over the picture leads. */
export const wischZiel = (wohin: Wisch, mitStories: boolean): Href =>
  ({
    rechts: '/(tabs)/matches',
    links: mitStories ? '/(tabs)/statusreiter' : '/aktuelles',
    oben: '/beitraege',
  })[wohin] as Href
