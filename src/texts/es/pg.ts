/*
 * Names the Spanish stages of a contact, from first approach to active or rejected.
 */
import type { Uebersetzung } from '../de'

export const pg: Uebersetzung['pg'] = {
  st_angesprochen: 'contactado',
  st_interessiert: 'interesado',
  st_angemeldet: 'registrado',
  st_in_pruefung: 'en revisión',
  st_aktiv: 'activo',
  st_abgesagt: 'rechazado',
}
