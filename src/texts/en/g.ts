import type { Uebersetzung } from '../de'

export const g: Uebersetzung['g'] = {
  nochmal: 'Try again',
  email: 'E-mail',
  passwort: 'Password',
  weiter: 'Continue',
  abbrechen: 'Cancel',
  speichern: 'Save',
  gespeichert: 'Saved.',
  schliessen: 'Close',
  oder: 'or',
  ja: 'Yes',
  nein: 'No',
  land: 'Country',
  frau: 'Woman',
  mann: 'Man',
  andere: 'Non-binary',
  abgebrochen: 'Cancelled.',
  divers: 'Non-binary',
  zurueck: 'Back',
  sprache: 'Language',
}
