/*
 * Names the French stages of a contact, from first approach to active or refused.
 */
import type { Uebersetzung } from '../de'

export const pg: Uebersetzung['pg'] = {
  st_angesprochen: 'contacté',
  st_interessiert: 'intéressé',
  st_angemeldet: 'inscrit',
  st_in_pruefung: 'en examen',
  st_aktiv: 'actif',
  st_abgesagt: 'refusé',
}
