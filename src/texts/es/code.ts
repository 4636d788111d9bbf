import type { Uebersetzung } from '../de'

export const code: Uebersetzung['code'] = {
  bestaetigen: 'Confirmar',
}
