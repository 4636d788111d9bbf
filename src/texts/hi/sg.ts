/*
 * Hindi sticker names and compact chat-list labels. The vor_ entries give only number and unit,
 * without a word for "ago".
 */
import type { Uebersetzung } from '../de'

export const sg: Uebersetzung['sg'] = {
  st_hi: 'हाय',
  st_liebe: 'प्यार',
  st_haha: 'हाहा',
  st_traurig: 'उदास',
  st_wow: 'वाह',
  st_danke: 'धन्यवाद',
  st_ort: '📍 लोकेशन',
  jetzt: 'अभी',
  vor_min: '{n} मि.',
  vor_std: '{n} घं.',
  vor_tage: '{n} दि.',
  vor_wo: '{n} सप्ता.',
  angepinnt: 'पिन किया हुआ',
  z_neu: 'नया',
  z_empfangen: 'मिला',
}
