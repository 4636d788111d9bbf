/*
 * Asks Portuguese users whether they already have an e-mail account, to keep one account per
 * person.
 */
import type { Uebersetzung } from '../de'

/**
 * text_nummer is for a mobile number that was just confirmed and moves along; text says it gets
 * confirmed later in the account.
 */
export const sk: Uebersetzung['sk'] = {
  code: 'Enviar o código de acesso',
  doch_neu: 'Inscrever-me mesmo assim',
  email: 'O teu endereço de e-mail',
  f_mail: 'Introduz o teu endereço de e-mail, por favor.',
  ja: 'Sim, entrar com o meu e-mail',
  nein: 'Não, é a primeira vez',
  text: 'Uma pessoa, uma conta: se já te inscreveste por e-mail, entra com ele — os teus chats e amigos ficam. Depois confirmas o número de telemóvel na conta.',
  text_nummer:
    'Uma pessoa, uma conta: se já te inscreveste por e-mail, entra com ele — os teus chats e amigos ficam, e o número de telemóvel que acabaste de confirmar vai contigo.',
  titel: 'Já tens uma conta VELUN com e-mail?',
}
