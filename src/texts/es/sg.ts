/*
 * Holds short Spanish sticker words, compact ages and chat states.
 */
import type { Uebersetzung } from '../de'

/**
 * Ages omit "hace", unlike ew: 3 in vor_wo gives "3 sem.".
 */
export const sg: Uebersetzung['sg'] = {
  st_hi: 'Hola',
  st_liebe: 'Amor',
  st_haha: 'jaja',
  st_traurig: 'Triste',
  st_wow: 'Guau',
  st_danke: 'Gracias',
  st_ort: '📍 Ubicación',
  jetzt: 'ahora',
  vor_min: '{n} min',
  vor_std: '{n} h',
  vor_tage: '{n} d',
  vor_wo: '{n} sem.',
  angepinnt: 'Fijado',
  z_neu: 'Nuevo',
  z_empfangen: 'Recibido',
}
