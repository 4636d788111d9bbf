import type { Telefon } from '@/auth/telefon/useTelefon'

/** What the card about the number shows: the confirmed one, or fields for a new one and for the code on its way. */
export function telefonansicht(
  {
    bestaetigt,
    nummer_maskiert,
    wechsel_maskiert,
    aendern,
    entfernen,
  }: Pick<Telefon, 'bestaetigt' | 'nummer_maskiert' | 'wechsel_maskiert' | 'aendern' | 'entfernen'>,
  aendert: boolean,
): { art: 'bestaetigt'; aendern: boolean; entfernen: boolean } | { art: 'eingabe'; code: boolean } {
  if (bestaetigt && !aendert && !wechsel_maskiert) {
    return { art: 'bestaetigt', aendern, entfernen: entfernen ?? !aendern }
  }
  return { art: 'eingabe', code: Boolean(wechsel_maskiert || (nummer_maskiert && !bestaetigt)) }
}
