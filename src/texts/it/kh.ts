import type { Uebersetzung } from '../de'

export const kh: Uebersetzung['kh'] = {
  titel: 'Aggiungi contatto',
}
