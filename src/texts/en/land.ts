import type { Uebersetzung } from '../de'
import { laender } from './laender'

export const land: Uebersetzung['land'] = {
  ...laender,
  XX: 'another country',
  suchen: 'Search for a country …',
  keiner: 'No country found',
}
