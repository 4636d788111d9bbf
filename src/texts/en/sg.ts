import type { Uebersetzung } from '../de'

export const sg: Uebersetzung['sg'] = {
  st_hi: 'Hi',
  st_liebe: 'Love',
  st_haha: 'haha',
  st_traurig: 'Sad',
  st_wow: 'Wow',
  st_danke: 'Thanks',
  st_ort: '📍 Location',
  jetzt: 'now',
  vor_min: '{n} min',
  vor_std: '{n} h',
  vor_tage: '{n} d',
  vor_wo: '{n} wk',
  angepinnt: 'Pinned',
  z_neu: 'New',
  z_empfangen: 'Received',
}
