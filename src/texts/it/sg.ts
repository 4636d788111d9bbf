import type { Uebersetzung } from '../de'

export const sg: Uebersetzung['sg'] = {
  st_hi: 'Ciao',
  st_liebe: 'Amore',
  st_haha: 'ahah',
  st_traurig: 'Triste',
  st_wow: 'Wow',
  st_danke: 'Grazie',
  st_ort: '📍 Posizione',
  jetzt: 'ora',
  vor_min: '{n} min',
  vor_std: '{n} h',
  vor_tage: '{n} g',
  vor_wo: '{n} sett.',
  angepinnt: 'Fissata',
  z_neu: 'Nuovo',
  z_empfangen: 'Ricevuto',
}
