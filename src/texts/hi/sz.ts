/*
 * Hindi names of the twelve zodiac signs, in the same calendar order as the French ones.
 */
import type { Uebersetzung } from '../de'

export const sz: Uebersetzung['sz'] = {
  steinbock: 'मकर',
  wassermann: 'कुंभ',
  fische: 'मीन',
  widder: 'मेष',
  stier: 'वृषभ',
  zwillinge: 'मिथुन',
  krebs: 'कर्क',
  loewe: 'सिंह',
  jungfrau: 'कन्या',
  waage: 'तुला',
  skorpion: 'वृश्चिक',
  schuetze: 'धनु',
}
