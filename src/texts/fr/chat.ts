/*
 * Supplies French conversation texts: day labels, translation and the reasons why writing is not
 * possible.
 */
import type { Uebersetzung } from '../de'

export const chat: Uebersetzung['chat'] = {
  beendet: 'Cette connexion est terminée.',
  erst_verif: 'Tu pourras écrire après ta vérification par photo.',
  inaktiv: "Ce compte n'est plus actif.",
  heute: "Aujourd'hui",
  gestern: 'Hier',
  bevor: 'Avant de vous rencontrer',
  uebersetzen: 'Traduire',
}
