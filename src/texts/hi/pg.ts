/*
 * Hindi names for a contact's stages, from first approached to active or declined.
 */
import type { Uebersetzung } from '../de'

export const pg: Uebersetzung['pg'] = {
  st_angesprochen: 'बात हुई',
  st_interessiert: 'रुचि है',
  st_angemeldet: 'पंजीकृत',
  st_in_pruefung: 'जाँच में',
  st_aktiv: 'सक्रिय',
  st_abgesagt: 'मना किया',
}
