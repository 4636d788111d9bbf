import type { Uebersetzung } from '../de'

export const g: Uebersetzung['g'] = {
  nochmal: 'Opnieuw proberen',
  email: 'E-mail',
  passwort: 'Wachtwoord',
  weiter: 'Verder',
  abbrechen: 'Annuleren',
  speichern: 'Opslaan',
  gespeichert: 'Opgeslagen.',
  schliessen: 'Sluiten',
  oder: 'of',
  ja: 'Ja',
  nein: 'Nee',
  land: 'Land',
  frau: 'Vrouw',
  mann: 'Man',
  andere: 'Divers',
  abgebrochen: 'Geannuleerd.',
  divers: 'Divers',
  zurueck: 'Terug',
  sprache: 'Taal',
}
