/*
 * Hindi answers on preferred company, from just two people to a large group.
 */
import type { Uebersetzung } from '../de'

export const gruppe: Uebersetzung['gruppe'] = {
  zu_zweit: 'बेहतर है दो लोग',
  kleine_gruppe: 'छोटे समूह में अच्छा',
  beides: 'दोनों, जैसा मौका',
  egal: 'मुझे फ़र्क नहीं पड़ता',
  grosse_runde: 'बड़े समूह में अच्छा',
}
