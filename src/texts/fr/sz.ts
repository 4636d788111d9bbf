/*
 * French names of the twelve zodiac signs, beginning with Capricorn, the sign in force on 1
 * January.
 */
import type { Uebersetzung } from '../de'

export const sz: Uebersetzung['sz'] = {
  steinbock: 'Capricorne',
  wassermann: 'Verseau',
  fische: 'Poissons',
  widder: 'Bélier',
  stier: 'Taureau',
  zwillinge: 'Gémeaux',
  krebs: 'Cancer',
  loewe: 'Lion',
  jungfrau: 'Vierge',
  waage: 'Balance',
  skorpion: 'Scorpion',
  schuetze: 'Sagittaire',
}
