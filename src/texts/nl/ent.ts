import type { Uebersetzung } from '../de'

export const ent: Uebersetzung['ent'] = {
  zurueck: 'Terug',
  senden: 'Versturen',
  blockieren: 'Blokkeren',
  melden: 'Melden',
}
