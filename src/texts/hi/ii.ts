/*
 * Hindi time choices; the last one means that nothing is deleted.
 */
import type { Uebersetzung } from '../de'

export const ii: Uebersetzung['ii'] = {
  d_1h: '1 घंटा',
  d_4h: '4 घंटे',
  d_heute: 'आज',
  d_nie: 'न हटाएँ',
}
