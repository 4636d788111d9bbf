import type { Uebersetzung } from '../de'

export const push: Uebersetzung['push'] = {
  k_match: 'Nowe znajomości',
  k_nachricht: 'Nowe wiadomości',
  k_nachricht2: 'Powiadomienia o wiadomościach',
  k_anruf: 'Połączenia (dzwonią też w nocy)',
  k_vorschau: 'Imię i podgląd na ekranie blokady',
  k_vorschau2: 'Pokaż podgląd (imię i tekst na ekranie blokady)',
  k_tagesauswahl: 'Nowe propozycje o 19:00',
  k_raum_chat: 'Czaty grupowe w twoich pokojach',
  k_erlebnis: 'Przeżycia i spotkania',
  k_story: 'Relacje',
  k_promoter: 'Nowości dla promotorów',
  k_snap: 'Snapy i serie snapów (przypomnienie najwyżej 1× dziennie)',
  k_aktion: 'Akcje i konkursy (tylko za twoją zgodą na reklamę)',
  k_gruppe: 'Grupy: nowe wiadomości i gdy ktoś cię doda',
  k_anfrage: 'Prośby o wiadomość',
  k_reaktion: 'Reakcje na twoje wiadomości',
  k_ton: 'Dźwięk',
  k_vibration: 'Wibracje',
  k_meeting: 'VELUN Meeting',
  k_buchung: 'Rezerwacje',
  k_pimo_monat:
    'Miesięczne podsumowanie PIMO: ile można było zarobić jako klient i promotor (raz w miesiącu)',
}
