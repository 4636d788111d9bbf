import type { Uebersetzung } from '../de'

export const hy: Uebersetzung['hy'] = {
  ab18: 'I am 18 or older',
  ab18_fehlt: 'VELUN is for people aged 18 and over — please confirm.',
  agb_hinweis: "With «Let's go» you accept the",
  code: '6-digit code',
  code_email:
    'If this number belongs to an account with a confirmed e-mail, the code is now on its way by e-mail.',
  code_senden: 'Send code',
  code_sms: 'We have sent you the code by text message to {n}.',
  code_whatsapp: 'We have sent you the code by WhatsApp to {n}.',
  los: "Let's go",
  nie_gezeigt: 'Nobody sees your number. Friends only find you if you allow it.',
  nummer: 'Mobile number',
  nummer_aendern: 'Change number',
  per_email: 'Already have an account with e-mail? Code by e-mail',
  per_sms: 'Send code by text message',
  titel: 'With your mobile number',
  unter: 'Chat with your friends for free — without a password.',
  voll: 'Create a full VELUN profile',
  vorname: 'Your first name',
  willkommen: 'Welcome to VELUN',
  zu_einladung: 'VELUN Chat is coming soon — ask the person who invited you for their link.',
  zu_mit_einlader:
    'VELUN Chat is coming soon. Sign up now by e-mail — {name} stays the person who invited you.',
  zweit_info: "Your account hasn't been used for a while. To be safe, we have sent another code to {email}.",
}
