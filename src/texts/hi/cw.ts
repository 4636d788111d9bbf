/*
 * Hindi wording for call entries in a chat and for the actions on a message.
 */
import type { Uebersetzung } from '../de'

/**
 * Units are part of the text, so callers fill in bare numbers: {h} = 1 and {m} = 5 read as 1 hour
 * 5 minutes.
 */
export const cw: Uebersetzung['cw'] = {
  verpasst_video: 'छूटी हुई वीडियो कॉल',
  verpasst_sprache: 'छूटी हुई वॉइस कॉल',
  sprachanruf: 'वॉइस कॉल',
  abgelehnt: 'अस्वीकृत',
  keine_antwort: 'कोई जवाब नहीं',
  sek: '{n} से.',
  min: '{n} मि.',
  std: '{h} घं. {m} मि.',
  nachricht: 'संदेश',
  auswaehlen: 'संदेश चुनें',
  loeschen: 'हटाएँ',
  loeschen_n: '{n} संदेश हटाएँ?',
  info: 'जानकारी',
  info_titel: 'संदेश की जानकारी',
  info_ohne_lesen: '«पढ़ा गया» तभी दिखता है जब तुम दोनों ने पढ़ने की पुष्टि चालू की हो।',
  fixieren: 'पिन करें',
  fix_loesen: 'पिन हटाएँ',
  fixiert: 'पिन किया हुआ संदेश',
}
