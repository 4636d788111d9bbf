import type { Uebersetzung } from '../de'

export const ar: Uebersetzung['ar'] = {
  archiviert: 'Archived',
  markiert: 'Marked as unread',
}
