import type { Uebersetzung } from '../de'

export const sk: Uebersetzung['sk'] = {
  code: 'Inlogcode sturen',
  doch_neu: 'Toch nieuw aanmelden',
  email: 'Je e-mailadres',
  f_mail: 'Vul alsjeblieft je e-mailadres in.',
  ja: 'Ja, inloggen met mijn e-mail',
  nein: 'Nee, ik ben nieuw',
  text: 'Eén mens, één account: heb je je eerder met e-mail aangemeld, log dan daarmee in — je chats en vrienden blijven. Je mobiele nummer bevestig je daarna in je account.',
  text_nummer:
    'Eén mens, één account: heb je je eerder met e-mail aangemeld, log dan daarmee in — je chats en vrienden blijven, en het zojuist bevestigde mobiele nummer komt meteen mee.',
  titel: 'Heb je al een VELUN-account met e-mail?',
}
