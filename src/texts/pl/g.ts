import type { Uebersetzung } from '../de'

export const g: Uebersetzung['g'] = {
  nochmal: 'Spróbuj ponownie',
  email: 'E-mail',
  passwort: 'Hasło',
  weiter: 'Dalej',
  abbrechen: 'Anuluj',
  speichern: 'Zapisz',
  gespeichert: 'Zapisano.',
  schliessen: 'Zamknij',
  oder: 'lub',
  ja: 'Tak',
  nein: 'Nie',
  land: 'Kraj',
  frau: 'Kobieta',
  mann: 'Mężczyzna',
  andere: 'Inna płeć',
  abgebrochen: 'Anulowano.',
  divers: 'Inna płeć',
  zurueck: 'Wstecz',
  sprache: 'Język',
}
