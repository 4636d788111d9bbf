import type { Uebersetzung } from '../de'
import { laender } from './laender'

export const land: Uebersetzung['land'] = {
  ...laender,
  XX: 'ander land',
  suchen: 'Land zoeken …',
  keiner: 'Geen land gevonden',
}
