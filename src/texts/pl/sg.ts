/*
 * Supplies Polish reactions, message states and short ages.
 */
import type { Uebersetzung } from '../de'

/**
 * {n} takes the number, so 5 gives '5 godz.'; the abbreviation needs no plural form.
 */
export const sg: Uebersetzung['sg'] = {
  st_hi: 'Cześć',
  st_liebe: 'Miłość',
  st_haha: 'haha',
  st_traurig: 'Smutek',
  st_wow: 'Wow',
  st_danke: 'Dzięki',
  st_ort: '📍 Lokalizacja',
  jetzt: 'teraz',
  vor_min: '{n} min',
  vor_std: '{n} godz.',
  vor_tage: '{n} d',
  vor_wo: '{n} tyg.',
  angepinnt: 'Przypięto',
  z_neu: 'Nowe',
  z_empfangen: 'Odebrano',
}
