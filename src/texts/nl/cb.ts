import type { Uebersetzung } from '../de'

export const cb: Uebersetzung['cb'] = {
  mehr: 'Meer versturen',
}
