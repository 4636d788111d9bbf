/*
 * Supplies Portuguese reactions, message states and short ages.
 */
import type { Uebersetzung } from '../de'

/**
 * 'Nova' and 'Recebida' are feminine to agree with 'mensagem'; 2 weeks reads '2 sem.'.
 */
export const sg: Uebersetzung['sg'] = {
  st_hi: 'Olá',
  st_liebe: 'Amor',
  st_haha: 'haha',
  st_traurig: 'Triste',
  st_wow: 'Uau',
  st_danke: 'Obrigado',
  st_ort: '📍 Localização',
  jetzt: 'agora',
  vor_min: '{n} min',
  vor_std: '{n} h',
  vor_tage: '{n} d',
  vor_wo: '{n} sem.',
  angepinnt: 'Afixado',
  z_neu: 'Nova',
  z_empfangen: 'Recebida',
}
