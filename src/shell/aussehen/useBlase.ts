import { createContext, use } from 'react'
import type { SchriftProps } from '../kit/Schrift'
import { F } from '../thema'
import type { Wirksam } from '../typen'
import { WEISS } from './kontrast'

/** How the member sees the chat around. */
export const AussehenCtx = createContext<Wirksam | null | undefined>(undefined)

export const GOLD = '#ffd75e'

/** Of the member's own bubbles; the accent, unless they have chosen another. */
export const meineFarbe = (wirksam?: Wirksam | null): string => wirksam?.blase_wert || F.korall

export const meineSchrift = (wirksam?: Wirksam | null) => (wirksam?.blase_schrift || WEISS) as `#${string}`

type Ton = NonNullable<SchriftProps['farbe']>

/** The colours of a bubble, and of all that stands in it. */
interface Blasenfarben {
  grund: string
  schrift: Ton
  /** Of what goes with the words. */
  neben: Ton
  /** Of its signs and of what they fill. */
  zeichen: string
  linie: string
  /** The ground of what is set apart in it: a quote, a link. */
  abgesetzt: string
  stern: string
}

export function useBlase(vonMir = false): Blasenfarben {
  const wirksam = use(AussehenCtx)
  return vonMir ? meineBlase(wirksam) : deineBlase()
}

export function meineBlase(wirksam?: Wirksam | null): Blasenfarben {
  const schrift = meineSchrift(wirksam)
  const weiss = schrift === WEISS
  return {
    grund: meineFarbe(wirksam),
    schrift,
    neben: schrift,
    zeichen: schrift,
    linie: `${schrift}66`,
    abgesetzt: weiss ? 'rgba(22,10,28,.28)' : 'rgba(255,255,255,.35)',
    stern: weiss ? GOLD : schrift,
  }
}

const deineBlase = (): Blasenfarben => ({
  grund: F.pflaumeHell,
  schrift: 'milch',
  neben: 'nebel',
  zeichen: F.korallText,
  linie: F.linie,
  abgesetzt: F.pflaume,
  stern: F.goldText,
})
