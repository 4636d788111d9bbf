/*
 * Hindi texts for message requests from people outside the user's contacts.
 */
import type { Uebersetzung } from '../de'

/**
 * One shared contact has its own entry, though in Hindi {n} = 1 would give the same words.
 */
export const na: Uebersetzung['na'] = {
  anfrage_text: '{name} तुम्हें लिखना चाहते हैं',
  nur_name: 'जब तक तुम स्वीकार नहीं करते, तुम दोनों एक-दूसरे का केवल नाम और फ़ोटो देखते हो।',
  annehmen: 'स्वीकार करें · संपर्कों में',
  ignorieren: 'अनदेखा करें',
  nicht_kontakt: 'तुम्हारे संपर्कों में नहीं',
  gemeinsam_1: '1 साझा संपर्क',
  gemeinsam_n: '{n} साझा संपर्क',
  blockiert_ok: 'ब्लॉक किया गया। {name} अब तुम्हें नहीं लिख सकते।',
  label: 'संदेश अनुरोध',
}
