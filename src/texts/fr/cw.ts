/*
 * Words French call results, call durations and message actions.
 */
import type { Uebersetzung } from '../de'

/**
 * sek and min take {n}, but std takes {h} and {m}: 1 and 5 give "1 h 5 min". loeschen_n is plural
 * and does not suit a single message.
 */
export const cw: Uebersetzung['cw'] = {
  verpasst_video: 'Appel vidéo manqué',
  verpasst_sprache: 'Appel vocal manqué',
  sprachanruf: 'Appel vocal',
  abgelehnt: 'Refusé',
  keine_antwort: 'Pas de réponse',
  sek: '{n} s',
  min: '{n} min',
  std: '{h} h {m} min',
  nachricht: 'Message',
  auswaehlen: 'Sélectionner le message',
  loeschen: 'Supprimer',
  loeschen_n: 'Supprimer {n} messages ?',
  info: 'Infos',
  info_titel: 'Infos du message',
  info_ohne_lesen:
    "La lecture ne s'affiche que si vous avez tous les deux activé la confirmation de lecture.",
  fixieren: 'Épingler',
  fix_loesen: 'Désépingler',
  fixiert: 'Message épinglé',
}
