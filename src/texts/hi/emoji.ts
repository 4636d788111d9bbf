/*
 * Hindi texts for the emoji picker: search, recent emojis, the empty results and skin colour.
 * Entries starting with g_ are the headings of the emoji groups.
 */
import type { Uebersetzung } from '../de'

export const emoji: Uebersetzung['emoji'] = {
  waehlen: 'इमोजी चुनें',
  zuletzt: 'हाल के',
  nichts: 'कोई इमोजी नहीं मिला।',
  suchen: 'इमोजी खोजें',
  zuletzt_leer: 'यहाँ वे इमोजी दिखते हैं जो तुमने हाल में इस्तेमाल किए।',
  g_smileys: 'स्माइली और लोग',
  g_tiere: 'जानवर और प्रकृति',
  g_essen: 'खाना-पीना',
  g_aktivitaeten: 'गतिविधियाँ',
  g_reisen: 'यात्रा और जगहें',
  g_objekte: 'चीज़ें',
  g_symbole: 'चिह्न',
  g_flaggen: 'झंडे',
  hautfarbe: 'त्वचा का रंग',
}
