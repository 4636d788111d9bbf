/*
 * Supplies Portuguese texts for signing up by mobile number, with a code sent by SMS, WhatsApp or
 * e-mail.
 */
import type { Uebersetzung } from '../de'

/**
 * {n} stands for the phone number here, not a count. agb_hinweis quotes the los label and ends on
 * the article 'as', so a feminine plural such as 'condições gerais' must follow. code_email is
 * worded as a condition and does not state that an account exists.
 */
export const hy: Uebersetzung['hy'] = {
  ab18: 'Tenho 18 anos ou mais',
  ab18_fehlt: 'A VELUN é a partir dos 18 anos — confirma, por favor.',
  agb_hinweis: 'Com «Vamos a isso» aceitas as',
  code: 'Código de 6 dígitos',
  code_email:
    'Se este número pertence a uma conta com e-mail confirmado, o código está agora a caminho por e-mail.',
  code_senden: 'Enviar o código',
  code_sms: 'Enviámos-te o código por SMS para {n}.',
  code_whatsapp: 'Enviámos-te o código por WhatsApp para {n}.',
  los: 'Vamos a isso',
  nie_gezeigt: 'Ninguém vê o teu número. Os amigos só te encontram se tu deixares.',
  nummer: 'Número de telemóvel',
  nummer_aendern: 'Alterar o número',
  per_email: 'Já tens uma conta com e-mail? Código por e-mail',
  per_sms: 'Enviar o código por SMS',
  titel: 'Com o teu número de telemóvel',
  unter: 'Conversa grátis com os teus amigos — sem palavra-passe.',
  voll: 'Criar um perfil VELUN completo',
  vorname: 'O teu nome próprio',
  willkommen: 'Damos-te as boas-vindas à VELUN',
  zu_einladung: 'O VELUN Chat está quase a chegar — pede o link à pessoa que te convidou.',
  zu_mit_einlader:
    'O VELUN Chat está quase a chegar. Inscreve-te agora por e-mail — {name} continua a ser quem te convidou.',
  zweit_info: 'A tua conta não é usada há algum tempo. Por segurança enviámos mais um código para {email}.',
}
