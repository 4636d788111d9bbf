import type { Uebersetzung } from '../de'

export const pg: Uebersetzung['pg'] = {
  st_angesprochen: 'contattato',
  st_interessiert: 'interessato',
  st_angemeldet: 'iscritto',
  st_in_pruefung: 'in verifica',
  st_aktiv: 'attivo',
  st_abgesagt: 'rifiutato',
}
