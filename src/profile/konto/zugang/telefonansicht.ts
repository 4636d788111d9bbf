import type { TelefonStand } from '@/auth/typen'

/** What the card about the number shows: the confirmed one, or fields for a new one and for the code on its way. */
export function telefonansicht(
  { bestaetigt, nummer_maskiert, wechsel_maskiert, aendern }: TelefonStand,
  aendert: boolean,
): { art: 'bestaetigt'; knopf: 'aendern' | 'entfernen' } | { art: 'eingabe'; code: boolean } {
  if (bestaetigt && !aendert && !wechsel_maskiert) {
    return { art: 'bestaetigt', knopf: aendern ? 'aendern' : 'entfernen' }
  }
  return { art: 'eingabe', code: Boolean(wechsel_maskiert || (nummer_maskiert && !bestaetigt)) }
}
