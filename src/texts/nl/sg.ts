import type { Uebersetzung } from '../de'

export const sg: Uebersetzung['sg'] = {
  st_hi: 'Hoi',
  st_liebe: 'Liefde',
  st_haha: 'haha',
  st_traurig: 'Verdrietig',
  st_wow: 'Wauw',
  st_danke: 'Bedankt',
  st_ort: '📍 Locatie',
  jetzt: 'nu',
  vor_min: '{n} min',
  vor_std: '{n} u',
  vor_tage: '{n} d',
  vor_wo: '{n} wk',
  angepinnt: 'Vastgemaakt',
  z_neu: 'Nieuw',
  z_empfangen: 'Ontvangen',
}
