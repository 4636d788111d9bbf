/*
 * Supplies the Turkish role label, which keeps the word "Promoter".
 */
import type { Uebersetzung } from '../de'

export const rolle: Uebersetzung['rolle'] = {
  promoter: 'Promoter',
}
