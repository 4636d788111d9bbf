/*
 * Supplies Turkish confirmations for archiving and marking as unread.
 */
import type { Uebersetzung } from '../de'

export const ar: Uebersetzung['ar'] = {
  archiviert: 'Arşivlendi',
  markiert: 'Okunmamış olarak işaretlendi',
}
