import type { Href } from 'expo-router'
import { WEBSITE } from '../daten/einstellungen'
import { eigenerRaum } from '../eigenerRaum'
import { eintrag } from '../eintrag'

/** Where a link of the back end leads: to a screen, to a page that belongs to the member's web account, or to any other. */
export type Ziel = { ort: Href } | { portal: string } | { web: string }

/** The website's pages that the app has a screen for. */
const BILDSCHIRM = {
  '/chats': '/(tabs)/matches',
  '/matches': '/(tabs)/matches',
  '/pimo-nachrichten': '/pimo-nachrichten',
  '/chat/pimo': '/pimo-nachrichten',
  '/entdecken': '/(tabs)/entdecken',
  '/raeume': '/(tabs)/raeume',
  '/pimo': '/(tabs)/pimo',
  '/einrichten': '/einrichten',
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
} as const satisfies Record<string, Href>

/** Links that say more than a page, with `*` for an id. Links from outside have a mapper of their own, which trusts less. */
const MUSTER = {
  '/meeting?m=*': (_, portal) => ({ portal }),
  '/meeting/app': (_, portal) => ({ portal }),
  '/women-first': (_, portal) => ({ portal }),
  '/erlebnis?id=*': (id) => ({ ort: { pathname: '/erlebnis/[id]', params: { id } } }),
  '/videos?v=*': (v) => ({ ort: { pathname: '/videos', params: { v } } }),
  '/raum?k=*': (id) => raum(eigenerRaum(id)),
  '/raum?k=*#planen': (id) => raum(eigenerRaum(id), 'events'),
  '/raum?r=*': (id) => raum(id),
  '/freunde?chat=*': (chat) => ({ ort: { pathname: '/freunde', params: { chat } } }),
  '/freunde?anfrage=*': (anfrage) => ({ ort: { pathname: '/freunde', params: { anfrage } } }),
  '/konto#freundschaften': () => ({ ort: '/freunde' }),
  '/chats#anrufe': () => ({ ort: '/anrufe' }),
  '/partner/*/karte': () => ({ ort: '/buchungen' }),
  '/profil?zu=foto': () => profil('foto'),
  '/profil?zu=standort': () => profil('standort'),
  '/profil?zu=verifikation': () => profil('verifikation'),
} as const satisfies Record<string, (id: string, weg: string) => Ziel>

type MitId<M> = M extends `${infer vor}*${infer nach}` ? `${vor}${string}${nach}` : M

/** What the back end may link to: a tap on anything else would end on a page that isn't there. */
export type Link =
  keyof typeof BILDSCHIRM | MitId<keyof typeof MUSTER> | `/entdecken?chat=${string}` | `/promoter#${string}`

const ID = '([A-Za-z0-9_-]{1,64})'

const REGELN: [RegExp, (id: string, weg: string) => Ziel][] = [
  ...Object.entries(MUSTER).map(([muster, ziel]): [RegExp, typeof ziel] => [
    new RegExp(`^${muster.replace('?', '\\?').replace('*', ID)}$`),
    ziel,
  ]),
  [new RegExp(`^/entdecken\\?chat=${ID}`), (id) => ({ ort: { pathname: '/chat/[id]', params: { id } } })],
  [/^\/(?:promoter|admin)(?:#[a-z0-9_-]*)?$/i, (_, portal) => ({ portal })],
  [/^\/start(?:[?#].*)?$/, () => ({ portal: '/start' })],
]

function raum(id: string, zu?: string): Ziel {
  return { ort: { pathname: '/raum/[id]', params: { id, ...(zu && { zu }) } } }
}

function profil(zu: string): Ziel {
  return { ort: { pathname: '/(tabs)/profil', params: { zu } } }
}

/** The target of a link as the back end writes them; none for one that leads elsewhere. */
export function zielInApp(link = ''): Ziel | undefined {
  const weg = ohneAdresse(link)
  if (!/^\/(?!\/)/.test(weg)) return undefined
  for (const [muster, ziel] of REGELN) {
    const treffer = muster.exec(weg)
    if (treffer) return ziel(treffer[1] ?? '', weg)
  }
  const seite = weg.replace(/[?#].*$/s, '').replace(/\/+$/, '') || '/'
  const ort = eintrag(BILDSCHIRM, seite)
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
