import type { Uebersetzung } from '../de'

export const cw: Uebersetzung['cw'] = {
  verpasst_video: 'Gemiste video-oproep',
  verpasst_sprache: 'Gemiste spraakoproep',
  sprachanruf: 'Spraakoproep',
  abgelehnt: 'Afgewezen',
  keine_antwort: 'Geen antwoord',
  sek: '{n} sec',
  min: '{n} min',
  std: '{h} u {m} min',
  nachricht: 'Bericht',
  auswaehlen: 'Bericht selecteren',
  loeschen: 'Verwijderen',
  loeschen_n: '{n} berichten verwijderen?',
  info: 'Info',
  info_titel: 'Berichtinfo',
  info_ohne_lesen: 'Gelezen zie je alleen als jullie allebei de leesbevestiging hebben ingeschakeld.',
  fixieren: 'Vastmaken',
  fix_loesen: 'Losmaken',
  fixiert: 'Vastgemaakt bericht',
}
