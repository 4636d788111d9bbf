import type { Uebersetzung } from '../de'

export const lf: Uebersetzung['lf'] = {
  warum: 'Il paese determina prezzo, valuta e imposte — per questo lo chiediamo una volta.',
}
