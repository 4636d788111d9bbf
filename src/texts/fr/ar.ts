/*
 * Words two French conversation states: archived and marked unread.
 */
import type { Uebersetzung } from '../de'

export const ar: Uebersetzung['ar'] = {
  archiviert: 'Archivée',
  markiert: 'Marquée comme non lue',
}
