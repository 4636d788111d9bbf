/*
 * Asks in French whether someone already has an e-mail account, to avoid a second one.
 */
import type { Uebersetzung } from '../de'

/**
 * text says the mobile number is confirmed after login, while text_nummer is for a number
 * confirmed just before, which moves to the existing account. Swapping them would misinform the
 * user.
 */
export const sk: Uebersetzung['sk'] = {
  code: 'Envoyer le code de connexion',
  doch_neu: "M'inscrire quand même",
  email: 'Ton adresse e-mail',
  f_mail: "Saisis ton adresse e-mail, s'il te plaît.",
  ja: 'Oui, me connecter avec mon e-mail',
  nein: 'Non, je suis nouveau ou nouvelle',
  text: "Une personne, un compte : si tu t'es déjà inscrit(e) par e-mail, connecte-toi avec — tes discussions et tes amis restent. Tu confirmeras ton numéro de mobile ensuite dans le compte.",
  text_nummer:
    "Une personne, un compte : si tu t'es déjà inscrit(e) par e-mail, connecte-toi avec — tes discussions et tes amis restent, et le numéro de mobile que tu viens de confirmer suit tout de suite.",
  titel: 'As-tu déjà un compte VELUN avec un e-mail ?',
}
