/*
 * Supplies Russian marks for archived and for marked as unread.
 */
import type { Uebersetzung } from '../de'

export const ar: Uebersetzung['ar'] = {
  archiviert: 'В архиве',
  markiert: 'Отмечено как непрочитанное',
}
