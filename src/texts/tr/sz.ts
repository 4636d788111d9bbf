/*
 * Supplies the twelve zodiac signs in Turkish, listed from Capricorn; lookup goes by key, so order
 * carries no meaning.
 */
import type { Uebersetzung } from '../de'

export const sz: Uebersetzung['sz'] = {
  steinbock: 'Oğlak',
  wassermann: 'Kova',
  fische: 'Balık',
  widder: 'Koç',
  stier: 'Boğa',
  zwillinge: 'İkizler',
  krebs: 'Yengeç',
  loewe: 'Aslan',
  jungfrau: 'Başak',
  waage: 'Terazi',
  skorpion: 'Akrep',
  schuetze: 'Yay',
}
