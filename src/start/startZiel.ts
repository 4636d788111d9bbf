import type { Href } from 'expo-router'
import { type Ansicht, promoterReiter } from '@/shell/konto/ansicht'
import type { Me } from '@/shell/typen'

/** The first screen of a signed-in member. */
export function startZiel(me: Me | null, gratisChat: boolean, ansicht: Ansicht): Href {
  if (me?.nur_chat || me?.einfache_ansicht) return '/(tabs)/matches'
  if (ansicht === 'promoter' && promoterReiter(me)) return '/(tabs)/promoterbereich'
  return gratisChat ? '/(tabs)/matches' : '/(tabs)/pimo'
}
