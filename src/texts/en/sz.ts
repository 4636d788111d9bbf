import type { Uebersetzung } from '../de'

export const sz: Uebersetzung['sz'] = {
  steinbock: 'Capricorn',
  wassermann: 'Aquarius',
  fische: 'Pisces',
  widder: 'Aries',
  stier: 'Taurus',
  zwillinge: 'Gemini',
  krebs: 'Cancer',
  loewe: 'Leo',
  jungfrau: 'Virgo',
  waage: 'Libra',
  skorpion: 'Scorpio',
  schuetze: 'Sagittarius',
}
