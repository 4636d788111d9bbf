import type { Uebersetzung } from '../de'

export const ent: Uebersetzung['ent'] = {
  zurueck: 'Back',
  senden: 'Send',
  blockieren: 'Block',
  melden: 'Report',
}
