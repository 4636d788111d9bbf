import type { Uebersetzung } from '../de'

export const pimo_emoji: Uebersetzung['pimo_emoji'] = {
  hallo: 'Hello',
  verliebt: 'In love',
  kuss: 'Kiss',
  lachen: 'Laughing',
  frech: 'Cheeky',
  liebe: 'Love',
  muede: 'Tired',
  daumen: 'Thumbs up',
  wow: 'Wow',
  traurig: 'Sad',
  party: 'Party',
  danke: 'Thanks',
}
