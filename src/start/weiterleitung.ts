import type { Href } from 'expo-router'
import type { Me } from '@/shell/typen'

/** Members need these too: to prove an address, or to open the link to a new password. They lead on by themselves. */
const SELBST = ['code', 'passwort']

/** Where the account's state sends a member who is on this route; null when they may stay. */
export function weiterleitung(token: string, me: Me | null, segmente: readonly string[]): Href | null {
  const erstes = segmente[0]
  // An unknown address may be a link of the website, which first finds its own screen.
  if (erstes === '+not-found') return null
  if (!token) return erstes === '(auth)' ? null : '/(auth)/handy'
  if (erstes === '(auth)' && SELBST.includes(segmente[1] ?? '')) return null
  if (erstes === '(auth)') return me?.nur_promoter ? '/promoter' : '/'
  if (me?.handy_pflicht === true) {
    return erstes === 'handy-bestaetigen'
      ? null
      : { pathname: '/handy-bestaetigen', params: { pflicht: '1' } }
  }
  if (me?.geburt_offen === true && !me.nur_chat) return erstes === 'geburtsdatum' ? null : '/geburtsdatum'
  if (me?.nur_promoter && erstes === '(tabs)') {
    // The promoters' tab is left by going on with another account: nobody has looked for what is for customers.
    if (segmente[1] === 'promoterbereich') return '/promoter'
    return { pathname: '/promoter', params: { hinweis: 'kunde' } }
  }
  return null
}
