/*
 * Supplies the twelve zodiac signs in Russian, listed from Capricorn; lookup goes by key, so order
 * carries no meaning.
 */
import type { Uebersetzung } from '../de'

export const sz: Uebersetzung['sz'] = {
  steinbock: 'Козерог',
  wassermann: 'Водолей',
  fische: 'Рыбы',
  widder: 'Овен',
  stier: 'Телец',
  zwillinge: 'Близнецы',
  krebs: 'Рак',
  loewe: 'Лев',
  jungfrau: 'Дева',
  waage: 'Весы',
  skorpion: 'Скорпион',
  schuetze: 'Стрелец',
}
