import type { Uebersetzung } from '../de'

export const ea: Uebersetzung['ea'] = {
  tab_anrufen: 'Zadzwoń',
  tab_hilfe: 'Pomoc (PIMO)',
  gelesen: 'Przeczytano — ta osoba widziała twoją wiadomość.',
  zugestellt: 'Dostarczono — jeszcze nie przeczytano.',
  gesendet: 'Wysłano — jeszcze nie dostarczono.',
  alle: 'Pokaż wszystkie funkcje',
  frage: 'Chcesz używać VELUN w prostym widoku?',
  frage_text: 'Większe litery, mniej przycisków.',
  frage_spaeter: 'Możesz to w każdej chwili zmienić w koncie.',
  ja: 'Tak, prosty widok',
  nein: 'Nie, wszystkie funkcje',
  titel: 'Prosty widok',
  schalter_text: 'Większe litery, mniej przycisków: na dole tylko Czaty, Zadzwoń i Pomoc.',
  konto: 'Moje konto',
  person: 'Dodaj osobę',
  person_nummer: 'Dodaj osobę po numerze telefonu',
  adressbuch: 'Z mojej książki adresowej',
  mehr: 'Więcej',
  ablehnen_frage: 'Na pewno odrzucić prośbę od {name}?',
  loeschen_frage: 'Na pewno usunąć tę wiadomość?',
}
