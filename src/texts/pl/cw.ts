import type { Uebersetzung } from '../de'

export const cw: Uebersetzung['cw'] = {
  verpasst_video: 'Nieodebrane połączenie wideo',
  verpasst_sprache: 'Nieodebrane połączenie głosowe',
  sprachanruf: 'Połączenie głosowe',
  abgelehnt: 'Odrzucone',
  keine_antwort: 'Brak odpowiedzi',
  sek: '{n} s',
  min: '{n} min',
  std: '{h} godz. {m} min',
  nachricht: 'Wiadomość',
  auswaehlen: 'Zaznacz wiadomość',
  loeschen: 'Usuń',
  loeschen_n: 'Usunąć wiadomości ({n})?',
  info: 'Informacje',
  info_titel: 'Informacje o wiadomości',
  info_ohne_lesen:
    'Informację o przeczytaniu widać tylko wtedy, gdy oboje macie włączone potwierdzenia odczytu.',
  fixieren: 'Przypnij',
  fix_loesen: 'Odepnij',
  fixiert: 'Przypięta wiadomość',
}
