/*
 * Common Hindi words for buttons, form fields and answers. The keys andere and divers share one
 * translation, so on screen they look the same.
 */
import type { Uebersetzung } from '../de'

export const g: Uebersetzung['g'] = {
  nochmal: 'फिर से कोशिश करें',
  email: 'ई-मेल',
  passwort: 'पासवर्ड',
  weiter: 'आगे',
  abbrechen: 'रद्द करें',
  speichern: 'सहेजें',
  gespeichert: 'सहेजा गया।',
  schliessen: 'बंद करें',
  oder: 'या',
  ja: 'हाँ',
  nein: 'नहीं',
  land: 'देश',
  frau: 'महिला',
  mann: 'पुरुष',
  andere: 'अन्य',
  abgebrochen: 'रद्द किया गया।',
  divers: 'अन्य',
  zurueck: 'वापस',
  sprache: 'भाषा',
}
