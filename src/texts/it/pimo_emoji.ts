import type { Uebersetzung } from '../de'

export const pimo_emoji: Uebersetzung['pimo_emoji'] = {
  hallo: 'Ciao',
  verliebt: 'Innamorata',
  kuss: 'Bacio',
  lachen: 'Risata',
  frech: 'Birichina',
  liebe: 'Amore',
  muede: 'Stanca',
  daumen: 'Pollice in su',
  wow: 'Wow',
  traurig: 'Triste',
  party: 'Festa',
  danke: 'Grazie',
}
