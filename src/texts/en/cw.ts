import type { Uebersetzung } from '../de'

export const cw: Uebersetzung['cw'] = {
  verpasst_video: 'Missed video call',
  verpasst_sprache: 'Missed voice call',
  sprachanruf: 'Voice call',
  abgelehnt: 'Declined',
  keine_antwort: 'No answer',
  sek: '{n} sec',
  min: '{n} min',
  std: '{h} h {m} min',
  nachricht: 'Message',
  auswaehlen: 'Select message',
  loeschen: 'Delete',
  loeschen_n: 'Delete {n} messages?',
  info: 'Info',
  info_titel: 'Message info',
  info_ohne_lesen: 'You only see when a message was read if you have both turned on read receipts.',
  fixieren: 'Pin',
  fix_loesen: 'Unpin',
  fixiert: 'Pinned message',
}
