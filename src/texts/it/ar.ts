/*
 * Two Italian notes; the feminine endings agree with an unnamed feminine noun.
 */
import type { Uebersetzung } from '../de'

export const ar: Uebersetzung['ar'] = {
  archiviert: 'Archiviata',
  markiert: 'Segnata come non letta',
}
