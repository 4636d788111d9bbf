/*
 * Collects general French labels for buttons, form fields and short confirmations.
 */
import type { Uebersetzung } from '../de'

/**
 * andere and divers are separate keys with the same wording, so change both together.
 */
export const g: Uebersetzung['g'] = {
  nochmal: 'Réessayer',
  email: 'E-mail',
  passwort: 'Mot de passe',
  weiter: 'Continuer',
  abbrechen: 'Annuler',
  speichern: 'Enregistrer',
  gespeichert: 'Enregistré.',
  schliessen: 'Fermer',
  oder: 'ou',
  ja: 'Oui',
  nein: 'Non',
  land: 'Pays',
  frau: 'Femme',
  mann: 'Homme',
  andere: 'Divers',
  abgebrochen: 'Annulé.',
  divers: 'Divers',
  zurueck: 'Retour',
  sprache: 'Langue',
}
