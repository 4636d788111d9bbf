/*
 * Supplies Turkish sticker captions, compact ages and list states.
 */
import type { Uebersetzung } from '../de'

/**
 * n=5 gives "5 dk" here, without the "önce" that the ew section adds.
 */
export const sg: Uebersetzung['sg'] = {
  st_hi: 'Selam',
  st_liebe: 'Aşk',
  st_haha: 'haha',
  st_traurig: 'Üzgün',
  st_wow: 'Vay',
  st_danke: 'Teşekkürler',
  st_ort: '📍 Konum',
  jetzt: 'şimdi',
  vor_min: '{n} dk',
  vor_std: '{n} sa',
  vor_tage: '{n} g',
  vor_wo: '{n} hf',
  angepinnt: 'Sabitlendi',
  z_neu: 'Yeni',
  z_empfangen: 'Alındı',
}
