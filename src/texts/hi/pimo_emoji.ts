/*
 * Hindi names for the assistant's emojis, one word or short phrase for each mood or gesture.
 */
import type { Uebersetzung } from '../de'

export const pimo_emoji: Uebersetzung['pimo_emoji'] = {
  hallo: 'नमस्ते',
  verliebt: 'प्यार में',
  kuss: 'चुंबन',
  lachen: 'हँसी',
  frech: 'शरारत',
  liebe: 'प्यार',
  muede: 'थकान',
  daumen: 'थम्स अप',
  wow: 'वाह',
  traurig: 'उदास',
  party: 'पार्टी',
  danke: 'धन्यवाद',
}
