import { lesen, loeschen, schreiben } from '@/platform/speicher'
import { nacheinander } from '@/shell/nacheinander'
import type { Tippgeber } from './typen'

const SCHLUESSEL = 'velun_tippgeber'
const GILT_MS = 30 * 24 * 3600_000
const KANAL = /^[a-z]{2,12}$/

/** What a link carries of an invitation; each value comes from outside. */
interface Link {
  p?: unknown
  f?: unknown
  k?: unknown
  fr?: unknown
}

export const istKanal = (kanal: unknown): kanal is string => typeof kanal === 'string' && KANAL.test(kanal)

/** The code in what was given as one. */
export const sauber = (wert: unknown): string =>
  typeof wert === 'string'
    ? wert
        .toUpperCase()
        .replace(/[^A-Z0-9]/g, '')
        .slice(0, 12)
    : ''

/** Remembers who invited the person; without a code nothing changes. */
export const tippgeberMerken = (link: Link): Promise<void> => inReihe(() => merken(link))

export const tippgeberLesen = (): Promise<Tippgeber | null> => inReihe(gueltiger)

export const tippgeberVergessen = (): Promise<void> => inReihe(vergessen)

/** Remembers it unless a link's inviter is known already; tells whether it did. */
export const merkenFallsLeer = (link: Link): Promise<boolean> =>
  inReihe(async () => {
    if (await gueltiger()) return false
    await merken(link)
    return true
  })

/** The store answers late: one step after the other, a read sees what was written before it. */
const inReihe = <T>(schritt: () => Promise<T>) => nacheinander('tippgeber', schritt)

async function merken({ p, f, k, fr }: Link): Promise<void> {
  const code = sauber(f) || sauber(p)
  if (!code) return
  const tippgeber: Tippgeber = {
    art: sauber(f) ? 'f' : 'p',
    code,
    seit: Date.now(),
    ...(istKanal(k) && { k }),
    ...(fr === '1' && { fr: true }),
  }
  await schreiben(SCHLUESSEL, JSON.stringify(tippgeber)).catch(() => undefined)
}

async function gueltiger(): Promise<Tippgeber | null> {
  try {
    const text = await lesen(SCHLUESSEL)
    if (text === null) return null
    const tippgeber: Partial<Tippgeber> | null = JSON.parse(text)
    if (tippgeber?.code && Date.now() - (tippgeber.seit ?? 0) <= GILT_MS) return tippgeber as Tippgeber
  } catch {
    return null
  }
  await vergessen()
  return null
}

const vergessen = () => loeschen(SCHLUESSEL).catch(() => undefined)
