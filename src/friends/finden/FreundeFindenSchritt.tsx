import { useParameter } from '@/shell/useParameter'
import { FreundeFinden } from './FreundeFinden'
import { FreundeFindenImEinstieg } from './FreundeFindenImEinstieg'

/** Finding friends, as a screen of its own or as a step of a new member's way in. */
export function FreundeFindenSchritt() {
  const { einstieg } = useParameter<{ einstieg?: string }>()
  return einstieg === '1' ? <FreundeFindenImEinstieg /> : <FreundeFinden />
}
