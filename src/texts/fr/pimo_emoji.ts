/*
 * Labels a set of emoji moods and gestures in French.
 */
import type { Uebersetzung } from '../de'

/**
 * The adjectives are feminine, as in "Fatiguée"; keep new ones consistent.
 */
export const pimo_emoji: Uebersetzung['pimo_emoji'] = {
  hallo: 'Salut',
  verliebt: 'Amoureuse',
  kuss: 'Bisou',
  lachen: 'Rire',
  frech: 'Espiègle',
  liebe: 'Amour',
  muede: 'Fatiguée',
  daumen: 'Pouce levé',
  wow: 'Waouh',
  traurig: 'Triste',
  party: 'Fête',
  danke: 'Merci',
}
