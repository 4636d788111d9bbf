import { lesen, loeschen, schreiben } from '@/platform/speicher/speicher'
import { nacheinander } from '@/shell/daten/senden/nacheinander'
import type { Einladung, Tippgeber } from './typen'

const SCHLUESSEL = 'velun_tippgeber'
const GILT_MS = 30 * 24 * 3600_000

/** An invitation as links carry it; each value comes from outside. */
interface Link {
  p?: unknown
  f?: unknown
  k?: unknown
  fr?: unknown
}

/** The code in what was given as one. */
export const sauber = (wert: unknown): string =>
  typeof wert === 'string'
    ? wert
        .toUpperCase()
        .replace(/[^A-Z0-9]/g, '')
        .slice(0, 12)
    : ''

export const istKanal = (wert: unknown): wert is string =>
  typeof wert === 'string' && /^[a-z]{2,12}$/.test(wert)

/** Remembers who invited the person; without a code nothing changes. */
export const tippgeberMerken = (link: Link): Promise<void> => inReihe(() => merken(link))

export const tippgeberLesen = (): Promise<Tippgeber | null> => inReihe(gueltiger)

export const tippgeberVergessen = (): Promise<void> => inReihe(vergessen)

/** Remembers the invitation unless there is one already; tells whether it did. */
export const merkenFallsLeer = (einladung: Einladung): Promise<boolean> =>
  inReihe(async () => {
    if (await gueltiger()) return false
    await merken(alsLink(einladung))
    return true
  })

/** Forgets a code that turned out to be nobody's, not the one that may have replaced it. */
export const tippgeberVerwerfen = ({ art, code }: Einladung): Promise<void> =>
  inReihe(async () => {
    const jetzt = await gueltiger()
    if (jetzt?.art === art && jetzt.code === code) await vergessen()
  })

export const alsLink = ({ art, code, k, fr }: Einladung): Link => ({ [art]: code, k, fr: fr ? '1' : '' })

/** The store answers late; one step after the other, a read sees what was begun before it. */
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
