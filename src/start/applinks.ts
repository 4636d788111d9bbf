import { WEBSITE } from '@/shell/daten/einstellungen'
import { eigenerRaum } from '@/shell/eigenerRaum'

const KURZ = /^[\w-]{1,64}$/
const LANG = /^[\w-]{1,80}$/

/** Answering a call and opening its camera take the member's own hand, never a link. */
const NUR_INNEN = ['auto', 'kamera', 'daten', 'annehmen']

type Werte = Record<string, string | undefined>

/** Marks a link with which another app hands content over. */
const istTeilenLink = (link: string): boolean => link.includes('dataUrl=velunShareKey')

/** The route for a link that opens the app from outside. */
export function redirectSystemPath({ path }: { path: string }): string {
  try {
    return istTeilenLink(path) ? '/teilen' : appPfad(path)
  } catch (fehler) {
    // No more than the first part: what follows may be a token.
    console.warn('[applinks]', path.match(/^[\w+.-]*:?\/*[^/?#]*/)?.[0], fehler)
    return '/'
  }
}

/** A link's route; a link that is neither the app's nor the website's comes back as it was. */
export function appPfad(link: string): string {
  const vomWeb = webTeil(link)
  if (vomWeb !== null) return webRoute(vomWeb) ?? '/'
  // With any number of slashes: a link left to the router is decoded twice there, so a value could add parameters.
  const innen = link.replace(/^velun:\/*/i, '/')
  return innen.startsWith('/') ? (linkRoute(innen) ?? ohneInnere(innen)) : link
}

/** What follows the host in a link of the service's website, else null. */
function webTeil(link: string): string | null {
  const host = WEBSITE.replace(/^https?:\/\/(www\.)?/i, '').toLowerCase()
  const [, linkHost, rest = ''] = link.match(/^https?:\/\/(?:www\.)?([^/?#]*)(.*)$/is) ?? []
  return host && linkHost?.toLowerCase() === host ? rest : null
}

function webRoute(rest: string): string | null {
  const weg = zerlegen(rest).teile.join('/')
  return linkRoute(rest) ?? (weg === 'raum' ? '/raeume' : weg === 'register' ? ohneInnere(rest) : null)
}

/** The route of the links that businesses, invitations, mails, rooms and experiences give out. */
function linkRoute(adresse: string): string | null {
  const { teile, frage } = zerlegen(adresse)
  const [erster, zweiter = '', dritter = ''] = teile
  switch (`${erster}/${teile.length}`) {
    case 'partner/3':
      return dritter === 'karte' && LANG.test(zweiter) ? `/betrieb/${zweiter}` : null
    case 'checkin/2':
      return KURZ.test(zweiter) ? mit('/checkin', { token: zweiter }) : null
    case 'p/2':
    case 'f/2':
      return KURZ.test(zweiter) ? einladungRoute(erster as 'p' | 'f', zweiter, frage) : null
    case 'passwort-neu/1':
      return mit('/passwort', { token: frage.token })
    case 'raum/3':
      return zweiter === 'einladung' && KURZ.test(dritter) ? `/raum/einladung/${dritter}` : null
    case 'raum/1':
      if (LANG.test(frage.k ?? '')) return `/raum/${eigenerRaum(frage.k ?? '')}`
      return LANG.test(frage.r ?? '') ? `/raum/${frage.r}` : null
    case 'gruppenanruf/1':
      return LANG.test(frage.id ?? '') ? mit('/gruppenanruf', { id: frage.id }) : null
    case 'videos/1':
      return mit('/videos', { v: LANG.test(frage.v ?? '') ? frage.v : '' })
    case 'erlebnis/1':
      if (!LANG.test(frage.id ?? '')) return null
      return mit(`/erlebnis/${frage.id}`, {
        einladung: KURZ.test(frage.einladung ?? '') ? frage.einladung : '',
      })
    default:
      return null
  }
}

function einladungRoute(art: 'p' | 'f', code: string, frage: Werte): string {
  // Friends only want to chat, which needs no more than a number.
  return mit(art === 'f' || frage.fr === '1' ? '/handy' : '/register', {
    [art]: code.toUpperCase(),
    k: /^[a-z]{2,12}$/.test(frage.k ?? '') ? frage.k : '',
    fr: frage.fr === '1' ? '1' : '',
  })
}

/** Read and written as the router reads it, so that no other spelling of a name slips through. */
function ohneInnere(adresse: string): string {
  const [, weg = adresse, frage = ''] = adresse.match(/^([^?#]*)\?([^#]*)/) ?? []
  const werte = new URLSearchParams(frage)
  for (const name of NUR_INNEN) werte.delete(name)
  const rest = String(werte)
  return rest ? `${weg}?${rest}` : weg
}

function zerlegen(adresse: string): { teile: string[]; frage: Werte } {
  const [ohneAnker = ''] = adresse.split('#')
  const [weg = '', ...rest] = ohneAnker.split('?')
  return { teile: weg.split('/').filter(Boolean), frage: abfrage(rest.join('?')) }
}

/** The first value of each key; one that can't be decoded is empty. */
function abfrage(text: string): Werte {
  const werte: Werte = Object.create(null)
  for (const stueck of text.split('&').filter(Boolean)) {
    const [schluessel = '', ...rest] = stueck.split('=')
    if (schluessel in werte) continue
    try {
      werte[schluessel] = decodeURIComponent(rest.join('=').replaceAll('+', ' '))
    } catch {
      werte[schluessel] = ''
    }
  }
  return werte
}

function mit(weg: string, werte: Werte): string {
  const fragen = Object.entries(werte)
    .filter(([, wert]) => wert)
    .map(([schluessel, wert]) => `${schluessel}=${encodeURIComponent(wert ?? '')}`)
  return fragen.length ? `${weg}?${fragen.join('&')}` : weg
}
