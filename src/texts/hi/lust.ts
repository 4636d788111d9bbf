/*
 * Hindi labels for what someone feels like doing, from meeting up to something lasting.
 */
import type { Uebersetzung } from '../de'

export const lust: Uebersetzung['lust'] = {
  treffen: 'चलो मिलते हैं',
  kaffee: 'कॉफ़ी या खाना',
  ausgang: 'कॉन्सर्ट या बाहर जाना',
  sport: 'खेल या सैर',
  reise: 'यात्रा का साथ',
  chat: 'अच्छी चैट',
  freundschaft: 'दोस्ती के लिए खुले',
  fest: 'कुछ पक्का',
}
