/*
 * Labels the Portuguese logout entry, worded like logout in konto.
 */
import type { Uebersetzung } from '../de'

export const nav: Uebersetzung['nav'] = {
  abmelden: 'Terminar sessão',
}
