import type { Uebersetzung } from '../de'

export const pimo_emoji: Uebersetzung['pimo_emoji'] = {
  hallo: 'Cześć',
  verliebt: 'Zakochanie',
  kuss: 'Buziak',
  lachen: 'Śmiech',
  frech: 'Psota',
  liebe: 'Miłość',
  muede: 'Zmęczenie',
  daumen: 'Kciuk w górę',
  wow: 'Wow',
  traurig: 'Smutek',
  party: 'Impreza',
  danke: 'Dzięki',
}
