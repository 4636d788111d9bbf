import type { Uebersetzung } from '../de'

export const ar: Uebersetzung['ar'] = {
  archiviert: 'W archiwum',
  markiert: 'Oznaczono jako nieprzeczytane',
}
