import type { Uebersetzung } from '../de'
import { laender } from './laender'

export const land: Uebersetzung['land'] = {
  ...laender,
  XX: 'altro paese',
  suchen: 'Cerca un paese …',
  keiner: 'Nessun paese trovato',
}
