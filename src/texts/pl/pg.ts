import type { Uebersetzung } from '../de'

export const pg: Uebersetzung['pg'] = {
  st_angesprochen: 'po rozmowie',
  st_interessiert: 'zainteresowanie',
  st_angemeldet: 'po rejestracji',
  st_in_pruefung: 'w trakcie sprawdzania',
  st_aktiv: 'aktywny',
  st_abgesagt: 'odmowa',
}
