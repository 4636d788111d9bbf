import type { Ereignis } from './typen'

/** One that nobody has said anything about yet. */
export const LEER: Ereignis = {
  titel: '',
  text: '',
  raum: '',
  art: 'treffen',
  status: 'offen',
  teilnahme: 'sofort',
  plaetze: 0,
  start: 0,
  ende: 0,
  treffpunkt: '',
  seit: 0,
  leute: {},
  eingeladen: {},
  links: {},
  sicher: {},
  mitfahrten: {},
  bewertet: {},
  gemerkt: {},
}
