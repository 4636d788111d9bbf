/*
 * Provides French texts for the simple display with larger text and fewer buttons, from the offer
 * to switch through to its reduced navigation.
 */
import type { Uebersetzung } from '../de'

/**
 * gelesen, zugestellt and gesendet spell out the delivery state in full sentences. schalter_text
 * names the remaining tabs, so it must follow changes to tab_anrufen or tab_hilfe.
 */
export const ea: Uebersetzung['ea'] = {
  tab_anrufen: 'Appeler',
  tab_hilfe: 'Aide (PIMO)',
  gelesen: 'Lu — la personne a vu ton message.',
  zugestellt: 'Arrivé — pas encore lu.',
  gesendet: 'Envoyé — pas encore arrivé.',
  alle: 'Afficher toutes les fonctions',
  frage: 'Veux-tu VELUN en affichage simple ?',
  frage_text: 'Texte plus grand, moins de boutons.',
  frage_spaeter: 'Tu peux changer ça à tout moment dans le compte.',
  ja: 'Oui, affichage simple',
  nein: 'Non, affichage complet',
  titel: 'Affichage simple',
  schalter_text: 'Texte plus grand, moins de boutons : en bas, seulement Discussions, Appeler et Aide.',
  konto: 'Compte',
  person: 'Ajouter une personne',
  person_nummer: 'Ajouter une personne avec son numéro de téléphone',
  adressbuch: "Depuis mon carnet d'adresses",
  mehr: 'Plus',
  ablehnen_frage: 'Vraiment refuser la demande de {name} ?',
  loeschen_frage: 'Vraiment supprimer ce message ?',
}
