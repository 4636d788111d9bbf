import { istKanal, sauber } from '../tippgeber'
import type { Einladung } from '../typen'

/** Begins the text that the website's invitation page puts on the clipboard. */
const MARKE = 'VELUN-EINLADUNG'

/** The invitation in the store's install referrer, a query text. */
export function referrerLesen(text?: string | null): Einladung | null {
  let abfrage = (text ?? '').trim().slice(0, 300)
  if (/%3d/i.test(abfrage)) {
    try {
      abfrage = decodeURIComponent(abfrage)
    } catch {
      return null
    }
  }
  const werte = new Map<string, string>()
  for (const stueck of abfrage.split('&')) {
    const [name, wert] = stueck.split('=')
    if (name && wert && !werte.has(name)) werte.set(name, wert)
  }
  const art = werte.has('f') ? 'f' : 'p'
  return fund('store', art, werte.get(art), werte.get('k'), werte.get('fr'))
}

/** The store's page with the invitation, which the store hands on to the app as its install referrer. */
export function storeLink(seite: string, einladung: Einladung | null): string {
  if (!einladung) return seite
  const { art, code, k, fr } = einladung
  const referrer = new URLSearchParams({ [art]: code, ...(k && { k }), ...(fr && { fr: '1' }) })
  const link = new URL(seite)
  link.searchParams.set('referrer', `${referrer}`)
  return link.href
}

/** The invitation in a clipboard text: "VELUN-EINLADUNG:F:AB12", then maybe channel and "1" for a friend. */
export function markeLesen(text?: string | null): Einladung | null {
  const marke = (text ?? '').trim()
  if (marke.length > 60 || !marke.toUpperCase().startsWith(`${MARKE}:`)) return null
  const [, art, code, kanal, freund] = marke.split(':')
  return /^[a-z0-9]+$/i.test(code ?? '') ? fund('ablage', art?.toLowerCase(), code, kanal, freund) : null
}

function fund(
  vorgabe: string,
  art?: string,
  rohcode?: string,
  kanal?: string,
  freund?: string,
): Einladung | null {
  const code = sauber(rohcode)
  if ((art !== 'p' && art !== 'f') || code.length < 2) return null
  const k = kanal?.toLowerCase()
  return { art, code, k: istKanal(k) ? k : vorgabe, fr: freund === '1' }
}
