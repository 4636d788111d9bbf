import type { Mitglied } from '../mitglied'
import { jetzt } from '../uhr'

/** The member has proved this number, which nobody else has. */
export function nummerGeben(mitglied: Mitglied, nummer: string): void {
  mitglied.nummer = nummer
  mitglied.nummer_seit = jetzt()
  mitglied.konto.telefon_bestaetigt = true
  mitglied.konto.handy_pflicht = false
  delete mitglied.nummer_neu
}
