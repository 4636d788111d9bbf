/*
 * Names emoji moods in Portuguese; adjectives such as 'Cansada' are feminine and should stay
 * consistent.
 */
import type { Uebersetzung } from '../de'

export const pimo_emoji: Uebersetzung['pimo_emoji'] = {
  hallo: 'Olá',
  verliebt: 'Apaixonada',
  kuss: 'Beijo',
  lachen: 'Riso',
  frech: 'Travessa',
  liebe: 'Amor',
  muede: 'Cansada',
  daumen: 'Polegar para cima',
  wow: 'Uau',
  traurig: 'Triste',
  party: 'Festa',
  danke: 'Obrigado',
}
