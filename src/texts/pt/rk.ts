/*
 * Supplies two Portuguese labels whose lock emoji is part of the text.
 */
import type { Uebersetzung } from '../de'

export const rk: Uebersetzung['rk'] = {
  abenteuer: '🔒 Aventura',
  neigungen: '🔒 Inclinações',
}
