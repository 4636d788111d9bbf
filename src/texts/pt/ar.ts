/*
 * Supplies Portuguese marks for archived and for marked as unread.
 */
import type { Uebersetzung } from '../de'

export const ar: Uebersetzung['ar'] = {
  archiviert: 'Arquivado',
  markiert: 'Marcado como não lido',
}
