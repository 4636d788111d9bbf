import type { Href } from 'expo-router'
import { eintrag } from '@/shell/eintrag'

/** Where the phone sign-in ends, for new members too. */
export const NACH_CODE = '/(tabs)/matches' satisfies Href

export const zielNachCode = (_neu?: boolean): Href => NACH_CODE

/** The onboarding steps that have a screen of their own. */
const ES_ZIEL = {
  konto: '/vervollstaendigen',
  kontakte: '/freunde-finden?einstieg=1',
  willkommen: '/pimo-nachrichten',
} satisfies Record<string, Href>

/** The part of the onboarding state that decides the next screen. */
interface Stand {
  naechster?: { schritt: string } | null
  wahl?: string | null
  pimo?: boolean
}

/** The next step's route; "blatt" asks the caller to open the promoter sheet instead. */
export function esNaechstesZiel(
  schritt: Stand['naechster'],
  stand: Stand | null | undefined,
): Href | 'blatt' | null {
  if (!schritt) return stand?.wahl && stand.pimo ? ES_ZIEL.willkommen : null
  if (schritt.schritt === 'promoter' || schritt.schritt === 'link') return 'blatt'
  return eintrag<Href>(ES_ZIEL, schritt.schritt) ?? null
}

/** The route after a step was reported, whose reply is the new state. */
export function esZielNach(stand?: Stand | null): Href {
  const ziel = esNaechstesZiel(stand?.naechster, stand)
  return ziel && ziel !== 'blatt' ? ziel : NACH_CODE
}
