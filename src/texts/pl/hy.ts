import type { Uebersetzung } from '../de'

export const hy: Uebersetzung['hy'] = {
  ab18: 'Mam 18 lat lub więcej',
  ab18_fehlt: 'VELUN jest od 18 lat — prosimy o potwierdzenie.',
  agb_hinweis: 'Wybierając «Zaczynamy», akceptujesz:',
  code: '6-cyfrowy kod',
  code_email: 'Jeśli ten numer należy do konta z potwierdzonym e-mailem, kod jest już w drodze e-mailem.',
  code_senden: 'Wyślij kod',
  code_sms: 'Wysłaliśmy ci kod SMS-em na {n}.',
  code_whatsapp: 'Wysłaliśmy ci kod przez WhatsApp na {n}.',
  los: 'Zaczynamy',
  nie_gezeigt: 'Nikt nie widzi twojego numeru. Znajomi znajdą cię tylko za twoją zgodą.',
  nummer: 'Numer komórki',
  nummer_aendern: 'Zmień numer',
  per_email: 'Masz już konto z e-mailem? Kod e-mailem',
  per_sms: 'Wyślij kod SMS-em',
  titel: 'Z twoim numerem komórki',
  unter: 'Czatuj za darmo ze znajomymi — bez hasła.',
  voll: 'Utwórz pełny profil VELUN',
  vorname: 'Twoje imię',
  willkommen: 'Witamy w VELUN',
  zu_einladung: 'VELUN Chat startuje wkrótce — zapytaj o link osobę, która cię zaprosiła.',
  zu_mit_einlader:
    'VELUN Chat startuje wkrótce. Zarejestruj się teraz e-mailem — {name} pozostaje osobą, która cię zaprosiła.',
  zweit_info:
    'Twoje konto nie było od dawna używane. Dla bezpieczeństwa wysłaliśmy jeszcze jeden kod na {email}.',
}
