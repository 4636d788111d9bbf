/*
 * Hindi texts for confirming a number through WhatsApp, with some status labels.
 */
import type { Uebersetzung } from '../de'

/**
 * If WhatsApp cannot open, the user sends {text} to {nummer} by hand, so both placeholders must
 * survive editing.
 */
export const wa: Uebersetzung['wa'] = {
  abgelaufen: 'समय ख़त्म हो गया — कृपया फिर से शुरू करो।',
  kein_whatsapp: 'WhatsApp नहीं खुल सका। {nummer} पर «{text}» भेजो — या «SMS से कोड» चुनो।',
  knopf: 'WhatsApp से पुष्टि करें',
  nochmal: 'WhatsApp फिर से खोलें',
  warten: 'WhatsApp में «{text}» तैयार है — «भेजें» पर टैप करो और वापस आओ। हम यहीं इंतज़ार करते हैं।',
  wartet: 'तुम्हारे WhatsApp संदेश का इंतज़ार …',
  status: 'स्टेटस',
  besetzt: 'व्यस्त',
  status_neu_zahl: '{n} नए स्टेटस',
}
