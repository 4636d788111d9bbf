import type { Me } from '@/shell/typen'

/** Screens that must be finished first, that lead on by themselves, or that show what was shared already. */
const NICHT_HIER = ['', '(auth)', 'teilen', 'handy-bestaetigen', 'geburtsdatum']

/** Whether the member can pass on what another app has shared: signed in, complete, and not in the middle of that. */
export function darfTeilen(token: string, me: Me | null, segment = ''): boolean {
  if (!token || !me || NICHT_HIER.includes(segment)) return false
  return !me.handy_pflicht && (!me.geburt_offen || me.nur_chat) && !me.nur_promoter
}
