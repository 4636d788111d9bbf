import type { Uebersetzung } from '../de'
import { laender } from './laender'

export const land: Uebersetzung['land'] = {
  ...laender,
  XX: 'inny kraj',
  suchen: 'Szukaj kraju …',
  keiner: 'Nie znaleziono kraju',
}
