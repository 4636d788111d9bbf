import type { Uebersetzung } from '../de'

export const pg: Uebersetzung['pg'] = {
  st_angesprochen: 'benaderd',
  st_interessiert: 'geïnteresseerd',
  st_angemeldet: 'aangemeld',
  st_in_pruefung: 'wordt bekeken',
  st_aktiv: 'actief',
  st_abgesagt: 'afgezegd',
}
