/*
 * Holds short French sticker words, compact ages and chat states.
 */
import type { Uebersetzung } from '../de'

/**
 * Ages omit "il y a", unlike ew: 3 in vor_tage gives "3 j".
 */
export const sg: Uebersetzung['sg'] = {
  st_hi: 'Salut',
  st_liebe: 'Amour',
  st_haha: 'haha',
  st_traurig: 'Triste',
  st_wow: 'Waouh',
  st_danke: 'Merci',
  st_ort: '📍 Position',
  jetzt: 'maintenant',
  vor_min: '{n} min',
  vor_std: '{n} h',
  vor_tage: '{n} j',
  vor_wo: '{n} sem.',
  angepinnt: 'Épinglée',
  z_neu: 'Nouveau',
  z_empfangen: 'Reçu',
}
