/*
 * Translates the twelve zodiac signs into Spanish, listed from Capricorn to Sagittarius.
 */
import type { Uebersetzung } from '../de'

export const sz: Uebersetzung['sz'] = {
  steinbock: 'Capricornio',
  wassermann: 'Acuario',
  fische: 'Piscis',
  widder: 'Aries',
  stier: 'Tauro',
  zwillinge: 'Géminis',
  krebs: 'Cáncer',
  loewe: 'Leo',
  jungfrau: 'Virgo',
  waage: 'Libra',
  skorpion: 'Escorpio',
  schuetze: 'Sagitario',
}
