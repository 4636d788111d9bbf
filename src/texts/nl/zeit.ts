import type { Uebersetzung } from '../de'

export const zeit: Uebersetzung['zeit'] = {
  werktags_tag: 'Doordeweeks overdag',
  werktags_abends: "Doordeweeks 's avonds",
  wochenende: 'In het weekend',
  spontan: 'Spontaan',
}
