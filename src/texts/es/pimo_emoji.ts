/*
 * Labels a set of emoji moods and gestures in Spanish.
 */
import type { Uebersetzung } from '../de'

/**
 * The adjectives are feminine, as in "Cansada"; keep new ones consistent.
 */
export const pimo_emoji: Uebersetzung['pimo_emoji'] = {
  hallo: 'Hola',
  verliebt: 'Enamorada',
  kuss: 'Beso',
  lachen: 'Risa',
  frech: 'Traviesa',
  liebe: 'Amor',
  muede: 'Cansada',
  daumen: 'Pulgar arriba',
  wow: 'Guau',
  traurig: 'Triste',
  party: 'Fiesta',
  danke: 'Gracias',
}
