import type { Uebersetzung } from '../de'

export const ent: Uebersetzung['ent'] = {
  zurueck: 'Wstecz',
  senden: 'Wyślij',
  blockieren: 'Zablokuj',
  melden: 'Zgłoś',
}
