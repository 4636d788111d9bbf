/*
 * Supplies two Turkish labels whose lock symbol belongs to the text.
 */
import type { Uebersetzung } from '../de'

export const rk: Uebersetzung['rk'] = {
  abenteuer: '🔒 Macera',
  neigungen: '🔒 Eğilimler',
}
