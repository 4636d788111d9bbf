import type { Uebersetzung } from '../de'

export const zeit: Uebersetzung['zeit'] = {
  werktags_tag: 'Giorni feriali, di giorno',
  werktags_abends: 'Giorni feriali, di sera',
  wochenende: 'Nel fine settimana',
  spontan: 'Spontaneamente',
}
