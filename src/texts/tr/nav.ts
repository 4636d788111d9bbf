/*
 * Supplies the Turkish sign-out label, worded like logout in konto.
 */
import type { Uebersetzung } from '../de'

export const nav: Uebersetzung['nav'] = {
  abmelden: 'Çıkış yap',
}
