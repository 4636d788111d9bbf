import type { Uebersetzung } from '../de'

export const ar: Uebersetzung['ar'] = {
  archiviert: 'Archivado',
  markiert: 'Marcado como no leído',
}
