/*
 * Asks Polish users whether they already have an e-mail account, steering them to one login.
 */
import type { Uebersetzung } from '../de'

/**
 * text leaves confirming the mobile number for later, while text_nummer says a number just
 * confirmed moves along, so they are not interchangeable.
 */
export const sk: Uebersetzung['sk'] = {
  code: 'Wyślij kod logowania',
  doch_neu: 'Jednak zarejestruj mnie',
  email: 'Twój adres e-mail',
  f_mail: 'Wpisz swój adres e-mail.',
  ja: 'Tak, zaloguj moim e-mailem',
  nein: 'Nie, jestem tu pierwszy raz',
  text: 'Jeden człowiek, jedno konto: jeśli masz już konto z e-mailem, zaloguj się nim — twoje czaty i znajomi zostają. Numer komórki potwierdzisz potem w koncie.',
  text_nummer:
    'Jeden człowiek, jedno konto: jeśli masz już konto z e-mailem, zaloguj się nim — twoje czaty i znajomi zostają, a właśnie potwierdzony numer komórki przejdzie razem z tobą.',
  titel: 'Masz już konto VELUN z e-mailem?',
}
