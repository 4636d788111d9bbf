/*
 * Supplies Russian names for a set of emoji, keyed by mood or gesture rather than by character.
 */
import type { Uebersetzung } from '../de'

export const pimo_emoji: Uebersetzung['pimo_emoji'] = {
  hallo: 'Привет',
  verliebt: 'Влюблённость',
  kuss: 'Поцелуй',
  lachen: 'Смех',
  frech: 'Озорство',
  liebe: 'Любовь',
  muede: 'Усталость',
  daumen: 'Палец вверх',
  wow: 'Вау',
  traurig: 'Грусть',
  party: 'Вечеринка',
  danke: 'Спасибо',
}
