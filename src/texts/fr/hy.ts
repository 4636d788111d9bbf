/*
 * Provides the French texts for joining with a mobile number: age confirmation, number entry, code
 * delivery by SMS, WhatsApp or e-mail, and notices for invited people.
 */
import type { Uebersetzung } from '../de'

/**
 * agb_hinweis ends in "les" and is completed by reg: "conditions générales", "et la", "déclaration
 * de protection des données". It also quotes the label in los, so both must change together.
 * code_email stays conditional, so it does not state whether an account exists for the number.
 */
export const hy: Uebersetzung['hy'] = {
  ab18: "J'ai 18 ans ou plus",
  ab18_fehlt: 'VELUN est réservé aux 18 ans et plus — merci de confirmer.',
  agb_hinweis: "Avec «C'est parti», tu acceptes les",
  code: 'Code à 6 chiffres',
  code_email:
    'Si ce numéro appartient à un compte avec un e-mail confirmé, le code est maintenant en route par e-mail.',
  code_senden: 'Envoyer le code',
  code_sms: "Nous t'avons envoyé le code par SMS au {n}.",
  code_whatsapp: "Nous t'avons envoyé le code par WhatsApp au {n}.",
  los: "C'est parti",
  nie_gezeigt: 'Personne ne voit ton numéro. Tes amis ne te trouvent que si tu le permets.',
  nummer: 'Numéro de mobile',
  nummer_aendern: 'Changer de numéro',
  per_email: 'Déjà un compte avec un e-mail ? Code par e-mail',
  per_sms: 'Envoyer le code par SMS',
  titel: 'Avec ton numéro de mobile',
  unter: 'Discute gratuitement avec tes amis — sans mot de passe.',
  voll: 'Créer un profil VELUN complet',
  vorname: 'Ton prénom',
  willkommen: 'Bienvenue sur VELUN',
  zu_einladung: "VELUN Chat arrive bientôt — demande son lien à la personne qui t'a invité(e).",
  zu_mit_einlader:
    "VELUN Chat arrive bientôt. Inscris-toi maintenant par e-mail — {name} reste la personne qui t'a invité(e).",
  zweit_info:
    "Ton compte n'a pas été utilisé depuis longtemps. Par sécurité, nous t'avons encore envoyé un code à {email}.",
}
