/*
 * Turkish texts for confirming through a WhatsApp message, with an SMS code as fallback, plus
 * status labels.
 */
import type { Uebersetzung } from '../de'

/**
 * Keep `{nummer}`, `{text}` and `{n}` untranslated; Turkish nouns stay singular after numbers, so
 * "3 yeni durum" needs no plural form.
 */
export const wa: Uebersetzung['wa'] = {
  abgelaufen: 'Süre doldu — lütfen yeniden başla.',
  kein_whatsapp:
    'WhatsApp açılamadı. {nummer} numarasına «{text}» gönder — ya da «SMS ile kod» seçeneğini kullan.',
  knopf: 'WhatsApp ile onayla',
  nochmal: "WhatsApp'ı yeniden aç",
  warten: "WhatsApp'ta «{text}» hazır — «Gönder» düğmesine dokun ve geri gel. Seni burada bekliyoruz.",
  wartet: 'WhatsApp mesajın bekleniyor …',
  status: 'Durum',
  besetzt: 'Meşgul',
  status_neu_zahl: '{n} yeni durum',
}
