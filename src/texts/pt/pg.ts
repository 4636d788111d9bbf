/*
 * Names Portuguese stages from first contact to active, with refusal as the other outcome.
 */
import type { Uebersetzung } from '../de'

export const pg: Uebersetzung['pg'] = {
  st_angesprochen: 'contactado',
  st_interessiert: 'interessado',
  st_angemeldet: 'inscrito',
  st_in_pruefung: 'em análise',
  st_aktiv: 'ativo',
  st_abgesagt: 'recusado',
}
