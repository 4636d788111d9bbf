import type { Mitglied } from '../../mitglied'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import { senden } from '../ausgang'
import type { Zwischenschritt } from '../typen'
import { langeWeg, mitNummer } from './mitNummer'
import { nummerMaskiert } from './nummer'

/** The member has proved this number, which nobody else has. */
export function nummerGeben(mitglied: Mitglied, nummer: string): void {
  mitglied.nummer = nummer
  mitglied.nummer_seit = jetzt()
  mitglied.konto.telefon_bestaetigt = true
  mitglied.konto.handy_pflicht = false
  delete mitglied.nummer_neu
}

/** Whoever has got hold of an open phone must not get a way into the account in silence. */
export function wechselMelden(zustand: Zustand, { konto, nummer }: Mitglied, neue: string): void {
  const an = konto.email || nummer
  if (!an || nummer === neue) return
  const text = t(
    'konto.nummer_mail',
    'Dein VELUN-Konto hat jetzt die Handynummer {nummer}. Warst du das nicht, schreib uns bitte gleich.',
    { nummer: nummerMaskiert(neue) },
  )
  senden(zustand, { an, kanal: konto.email ? 'email' : 'sms', text })
}

/** The number has passed on to somebody else; its former owner still gets in by e-mail. */
export function nummerNehmen(mitglied: Mitglied): void {
  mitglied.nummer = ''
  mitglied.konto.telefon_bestaetigt = false
}

/**
 * Takes the number from the account long unused that is somebody else's, as whoever has just proved it said. False when
 * an account has it that keeps it.
 */
export function nummerFreimachen(
  zustand: Zustand,
  { nummer, fremd }: Pick<Zwischenschritt, 'nummer' | 'fremd'>,
): boolean {
  const inhaber = mitNummer(zustand, nummer)
  if (!inhaber) return true
  // Its owner may have come back meanwhile.
  if (inhaber.id !== fremd || !langeWeg(inhaber)) return false
  nummerNehmen(inhaber)
  return true
}
