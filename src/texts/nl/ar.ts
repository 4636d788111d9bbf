import type { Uebersetzung } from '../de'

export const ar: Uebersetzung['ar'] = {
  archiviert: 'Gearchiveerd',
  markiert: 'Als ongelezen gemarkeerd',
}
