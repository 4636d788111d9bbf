import type { Href } from 'expo-router'
import type { Reiter } from './reiterPlan'

/** What a tab opens: two of them lie over the open tab and never become it. */
export function reiterZiel(reiter: Reiter): Href {
  if (reiter === 'plus') return '/neu'
  if (reiter === 'kamerareiter') return '/kamera'
  return `/(tabs)/${reiter}`
}
