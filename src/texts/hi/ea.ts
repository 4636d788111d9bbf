/*
 * Hindi texts for the simple view with larger type and fewer buttons: the question offering it,
 * its switch, its tabs and its safety questions.
 */
import type { Uebersetzung } from '../de'

/**
 * The answers ja and nein belong to frage and repeat its terms, so change them together. {name}
 * stands for the person whose request is being declined.
 */
export const ea: Uebersetzung['ea'] = {
  tab_anrufen: 'कॉल करें',
  tab_hilfe: 'मदद (PIMO)',
  gelesen: 'पढ़ा गया — उस व्यक्ति ने तुम्हारा संदेश देख लिया।',
  zugestellt: 'पहुँच गया — अभी पढ़ा नहीं गया।',
  gesendet: 'भेजा गया — अभी पहुँचा नहीं।',
  alle: 'सभी सुविधाएँ दिखाएँ',
  frage: 'क्या तुम VELUN को आसान रूप में चाहते हो?',
  frage_text: 'बड़े अक्षर, कम बटन।',
  frage_spaeter: 'इसे तुम अकाउंट में कभी भी बदल सकते हो।',
  ja: 'हाँ, आसान रूप',
  nein: 'नहीं, सभी सुविधाएँ',
  titel: 'आसान रूप',
  schalter_text: 'बड़े अक्षर, कम बटन: नीचे केवल चैट, कॉल और मदद।',
  konto: 'मेरा अकाउंट',
  person: 'व्यक्ति जोड़ें',
  person_nummer: 'फ़ोन नंबर से व्यक्ति जोड़ें',
  adressbuch: 'मेरी फ़ोनबुक से',
  mehr: 'और',
  ablehnen_frage: '{name} का अनुरोध सच में अस्वीकार करें?',
  loeschen_frage: 'यह संदेश सच में हटाएँ?',
}
