import type { Uebersetzung } from '../de'

export const pg: Uebersetzung['pg'] = {
  st_angesprochen: 'approached',
  st_interessiert: 'interested',
  st_angemeldet: 'signed up',
  st_in_pruefung: 'under review',
  st_aktiv: 'active',
  st_abgesagt: 'declined',
}
