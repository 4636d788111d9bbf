/*
 * Common Italian words for buttons, form fields and answers. The keys andere and divers share one
 * translation, so on screen they look the same.
 */
import type { Uebersetzung } from '../de'

export const g: Uebersetzung['g'] = {
  nochmal: 'Riprova',
  email: 'E-mail',
  passwort: 'Password',
  weiter: 'Avanti',
  abbrechen: 'Annulla',
  speichern: 'Salva',
  gespeichert: 'Salvato.',
  schliessen: 'Chiudi',
  oder: 'o',
  ja: 'Sì',
  nein: 'No',
  land: 'Paese',
  frau: 'Donna',
  mann: 'Uomo',
  andere: 'Altro',
  abgebrochen: 'Annullato.',
  divers: 'Altro',
  zurueck: 'Indietro',
  sprache: 'Lingua',
}
