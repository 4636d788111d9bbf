import type { Uebersetzung } from '../de'

export const cb: Uebersetzung['cb'] = {
  mehr: 'Enviar algo más',
}
