/*
 * Names the twelve zodiac signs in Polish under German keys, running from Capricorn to
 * Sagittarius.
 */
import type { Uebersetzung } from '../de'

export const sz: Uebersetzung['sz'] = {
  steinbock: 'Koziorożec',
  wassermann: 'Wodnik',
  fische: 'Ryby',
  widder: 'Baran',
  stier: 'Byk',
  zwillinge: 'Bliźnięta',
  krebs: 'Rak',
  loewe: 'Lew',
  jungfrau: 'Panna',
  waage: 'Waga',
  skorpion: 'Skorpion',
  schuetze: 'Strzelec',
}
