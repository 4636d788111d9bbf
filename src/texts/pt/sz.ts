/*
 * Names the zodiac signs in European Portuguese, as 'Carneiro' and 'Gémeos' show, under German
 * keys.
 */
import type { Uebersetzung } from '../de'

export const sz: Uebersetzung['sz'] = {
  steinbock: 'Capricórnio',
  wassermann: 'Aquário',
  fische: 'Peixes',
  widder: 'Carneiro',
  stier: 'Touro',
  zwillinge: 'Gémeos',
  krebs: 'Caranguejo',
  loewe: 'Leão',
  jungfrau: 'Virgem',
  waage: 'Balança',
  skorpion: 'Escorpião',
  schuetze: 'Sagitário',
}
