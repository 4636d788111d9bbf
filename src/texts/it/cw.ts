/*
 * Italian wording for call entries in a chat and for the actions on a message.
 */
import type { Uebersetzung } from '../de'

/**
 * {n} is seconds in sek, minutes in min and a message count in loeschen_n. With {h} = 1 and {m} =
 * 5, std reads "1 h 5 min".
 */
export const cw: Uebersetzung['cw'] = {
  verpasst_video: 'Videochiamata persa',
  verpasst_sprache: 'Chiamata vocale persa',
  sprachanruf: 'Chiamata vocale',
  abgelehnt: 'Rifiutata',
  keine_antwort: 'Nessuna risposta',
  sek: '{n} s',
  min: '{n} min',
  std: '{h} h {m} min',
  nachricht: 'Messaggio',
  auswaehlen: 'Seleziona messaggio',
  loeschen: 'Elimina',
  loeschen_n: 'Eliminare {n} messaggi?',
  info: 'Info',
  info_titel: 'Info messaggio',
  info_ohne_lesen: 'La lettura si vede solo se avete attivato entrambi la conferma di lettura.',
  fixieren: 'Fissa',
  fix_loesen: 'Non fissare più',
  fixiert: 'Messaggio fissato',
}
