import type { Href } from 'expo-router'
import { lesen, loeschen, schreiben } from '@/platform/speicher/speicher'

const SCHLUESSEL = 'velun_mitgebracht'
/** Whoever signs in later than this has something else in mind. */
const GILT_MS = 60 * 60_000
/** The screens that members give out links to. */
const GETEILT = ['betrieb', 'chat', 'checkin', 'erlebnis', 'gruppenanruf', 'kontakt', 'raum', 'videos']
const ZUR_PERSON = '/(tabs)/matches?neu=kontakt&suche='

interface Mitgebracht {
  weg: string
  bis: number
}

let gemerkt: Mitgebracht | null | undefined

/** Where a link leads once its opener is in the app; null for any other address. */
export function linkZiel(segmente: readonly string[], adresse: string): string | null {
  const [erstes = '', zweites] = segmente
  // Talks lie in a group of their own.
  if (GETEILT.includes(erstes === '(gespraeche)' ? (zweites ?? '') : erstes)) return adresse
  if (erstes !== '(auth)' || zweites !== 'handy') return null
  const freund = new URLSearchParams(adresse.split('?')[1]).get('f') ?? ''
  return /^[\w-]{1,64}$/.test(freund) ? ZUR_PERSON + encodeURIComponent(`/f/${freund}`) : null
}

export function linkMerken(weg: string): void {
  gemerkt = { weg, bis: Date.now() + GILT_MS }
  // The sign-in may take a reload, or the phone may end the app while its member looks for the code.
  schreiben(SCHLUESSEL, JSON.stringify(gemerkt)).catch(() => undefined)
}

/** The link with which the member came, once. */
export async function linkNehmen(): Promise<Href | null> {
  const dieser = gemerkt === undefined ? await gespeicherter() : gemerkt
  linkVergessen()
  return dieser && Date.now() < dieser.bis ? (dieser.weg as Href) : null
}

/** A new member's friend is with them already: by the invitation, which the chats show. */
export async function freundeslinkVergessen(): Promise<void> {
  const dieser = gemerkt === undefined ? await gespeicherter() : gemerkt
  if (dieser?.weg.startsWith(ZUR_PERSON)) linkVergessen()
}

function linkVergessen(): void {
  if (gemerkt === null) return
  gemerkt = null
  loeschen(SCHLUESSEL).catch(() => undefined)
}

const gespeicherter = async (): Promise<Mitgebracht | null> => {
  try {
    return JSON.parse((await lesen(SCHLUESSEL)) ?? 'null')
  } catch {
    return null
  }
}
