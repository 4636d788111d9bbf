import type { Uebersetzung } from '../de'

export const sk: Uebersetzung['sk'] = {
  code: 'Send sign-in code',
  doch_neu: 'Sign up as new after all',
  email: 'Your e-mail address',
  f_mail: 'Please enter your e-mail address.',
  ja: 'Yes, sign in with my e-mail',
  nein: "No, I'm new",
  text: 'One person, one account: if you signed up with e-mail before, sign in with it — your chats and friends stay. You then confirm your mobile number in your account.',
  text_nummer:
    'One person, one account: if you signed up with e-mail before, sign in with it — your chats and friends stay, and the mobile number you have just confirmed comes along.',
  titel: 'Do you already have a VELUN account with e-mail?',
}
