/*
 * Supplies Portuguese texts for call entries and for message actions such as selecting, deleting
 * and pinning.
 */
import type { Uebersetzung } from '../de'

/**
 * std uses {h} and {m} where sek and min use {n}: 75 minutes reads '1 h 15 min'.
 */
export const cw: Uebersetzung['cw'] = {
  verpasst_video: 'Videochamada perdida',
  verpasst_sprache: 'Chamada de voz perdida',
  sprachanruf: 'Chamada de voz',
  abgelehnt: 'Recusada',
  keine_antwort: 'Sem resposta',
  sek: '{n} s',
  min: '{n} min',
  std: '{h} h {m} min',
  nachricht: 'Mensagem',
  auswaehlen: 'Selecionar mensagem',
  loeschen: 'Eliminar',
  loeschen_n: 'Eliminar {n} mensagens?',
  info: 'Info',
  info_titel: 'Info da mensagem',
  info_ohne_lesen: 'Só se vê se foi lida quando ambos têm a confirmação de leitura ativada.',
  fixieren: 'Afixar',
  fix_loesen: 'Desafixar',
  fixiert: 'Mensagem afixada',
}
