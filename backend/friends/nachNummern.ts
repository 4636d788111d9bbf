import { anschluss, TAG, zaehlen } from '../bremsen'
import { handyPruefen } from '../chats/schreiben/sendenPruefen'
import { t } from '../texte'
import type { Ruf } from '../umgebung'

/** Whoever looks for people by their numbers has one of their own: an account costs nothing. */
export const nummerPruefen = (c: Ruf): void =>
  handyPruefen(c, () =>
    t('abw.handy_finden', 'Über Nummern findet Leute, wer die eigene Handynummer bestätigt hat.'),
  )

/** Counts with that number, which may have been another account's before; without one, with the internet address. */
export function heuteNoch(c: Ruf, was: string, hoechstens: number, viele = 1): boolean {
  const { konto, nummer } = c.get('ich')
  const wo = konto.telefon_bestaetigt ? nummer : anschluss(c)
  return zaehlen(c.get('zustand'), `${was} ${wo}`, hoechstens, TAG, viele)
}
