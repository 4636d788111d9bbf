import type { Href } from 'expo-router'
import { WEBSITE } from '../daten/einstellungen'
import { eigenerRaum } from '../eigenerRaum'

/** Where a link of the back end leads: to a screen, to a page that belongs to the member's web account, or to any other. */
export type Ziel = { ort: Href } | { portal: string } | { web: string }

/** The website's pages that the app has a screen for. */
const BILDSCHIRM: Record<string, Href> = {
  '/chats': '/(tabs)/matches',
  '/pimo-nachrichten': '/pimo-nachrichten',
  '/chat/pimo': '/pimo-nachrichten',
  '/entdecken': '/(tabs)/entdecken',
  '/raeume': '/(tabs)/raeume',
  '/pimo': '/(tabs)/pimo',
  '/profil': '/(tabs)/profil',
  '/konto': '/konto',
  '/freunde': '/freunde',
  '/chat/freunde': '/freunde',
  '/erlebnis/neu': '/erlebnis-neu',
  '/vervollstaendigen': '/vervollstaendigen',
  '/benachrichtigungen': '/benachrichtigungen',
  '/karte': '/karte',
  '/beitraege': '/beitraege',
  '/buchungen': '/buchungen',
  '/push-einstellungen': '/push-einstellungen',
  '/planen': '/planen',
  '/support': '/support',
  '/kalender': '/kalender',
  '/promoterbereich': '/promoter',
  '/videos': '/videos',
  '/partner-gewinnen': '/partner-gewinnen',
}

const ID = '([A-Za-z0-9_-]{1,64})'

/** The first that matches decides. Links from outside have a mapper of their own, which trusts less. */
const MUSTER: [RegExp, (id: string, weg: string) => Ziel][] = [
  [new RegExp(`^/meeting\\?m=${ID}$`), (_, portal) => ({ portal })],
  [/^\/meeting\/app$/, (_, portal) => ({ portal })],
  [/^\/women-first$/, (_, portal) => ({ portal })],
  [new RegExp(`^/erlebnis\\?id=${ID}$`), (id) => ({ ort: { pathname: '/erlebnis/[id]', params: { id } } })],
  [new RegExp(`^/videos\\?v=${ID}$`), (v) => ({ ort: { pathname: '/videos', params: { v } } })],
  [new RegExp(`^/raum\\?k=${ID}$`), (id) => raum(eigenerRaum(id))],
  [
    new RegExp(`^/raum\\?k=${ID}#planen$`),
    (id) => ({ ort: { pathname: '/raum/[id]', params: { id: eigenerRaum(id), zu: 'events' } } }),
  ],
  [new RegExp(`^/raum\\?r=${ID}$`), (id) => raum(id)],
  [new RegExp(`^/entdecken\\?chat=${ID}`), (id) => ({ ort: { pathname: '/chat/[id]', params: { id } } })],
  [new RegExp(`^/freunde\\?chat=${ID}$`), (chat) => ({ ort: { pathname: '/freunde', params: { chat } } })],
  [
    new RegExp(`^/freunde\\?anfrage=${ID}$`),
    (anfrage) => ({ ort: { pathname: '/freunde', params: { anfrage } } }),
  ],
  [/^\/konto#freundschaften$/, () => ({ ort: '/freunde' })],
  [/^\/chats#anrufe$/, () => ({ ort: '/anrufe' })],
  [new RegExp(`^/partner/${ID}/karte$`), () => ({ ort: '/buchungen' })],
  [/^\/(?:promoter|admin)(?:#[a-z0-9_-]*)?$/i, (_, portal) => ({ portal })],
  [/^\/start(?:[?#].*)?$/, () => ({ portal: '/start' })],
]

const raum = (id: string): Ziel => ({ ort: { pathname: '/raum/[id]', params: { id } } })

/** The target of a link as the back end writes them; none for one that leads elsewhere. */
export function zielInApp(link = ''): Ziel | undefined {
  const weg = ohneAdresse(link)
  if (!/^\/(?!\/)/.test(weg)) return undefined
  for (const [muster, ziel] of MUSTER) {
    const treffer = muster.exec(weg)
    if (treffer) return ziel(treffer[1] ?? '', weg)
  }
  const seite = weg.replace(/[?#].*$/s, '').replace(/\/+$/, '') || '/'
  const ort = Object.hasOwn(BILDSCHIRM, seite) ? BILDSCHIRM[seite] : undefined
  return ort ? { ort } : { web: WEBSITE + weg }
}

/** Whether the link leads to Pimo. */
export function istPimoZiel(link?: string): boolean {
  const ziel = zielInApp(link)
  return (
    ziel !== undefined && 'ort' in ziel && ['/pimo-nachrichten', '/(tabs)/pimo'].includes(String(ziel.ort))
  )
}

/** What follows the service's own address. */
function ohneAdresse(link: string): string {
  if (link.startsWith(WEBSITE) && /^(?:[/?#]|$)/.test(link.slice(WEBSITE.length)))
    return link.slice(WEBSITE.length) || '/'
  const host = WEBSITE.replace(/^https?:\/\/(?:www\.)?/i, '').toLowerCase()
  const [, linkHost, rest = ''] = /^https:\/\/(?:www\.)?([^/?#]+)(.*)$/is.exec(link) ?? []
  return linkHost?.toLowerCase() === host ? rest || '/' : link
}
