/*
 * Supplies Turkish wording for call entries, message actions and the message info view.
 */
import type { Uebersetzung } from '../de'

/**
 * std takes two values: h=1 and m=5 give "1 sa 5 dk". loeschen_n works for one message or many,
 * since Turkish nouns stay singular after a number.
 */
export const cw: Uebersetzung['cw'] = {
  verpasst_video: 'Cevapsız görüntülü arama',
  verpasst_sprache: 'Cevapsız sesli arama',
  sprachanruf: 'Sesli arama',
  abgelehnt: 'Reddedildi',
  keine_antwort: 'Yanıt yok',
  sek: '{n} sn',
  min: '{n} dk',
  std: '{h} sa {m} dk',
  nachricht: 'Mesaj',
  auswaehlen: 'Mesajı seç',
  loeschen: 'Sil',
  loeschen_n: '{n} mesaj silinsin mi?',
  info: 'Bilgi',
  info_titel: 'Mesaj bilgisi',
  info_ohne_lesen: 'Okundu bilgisi yalnızca ikinizde de açıksa gösterilir.',
  fixieren: 'Sabitle',
  fix_loesen: 'Sabitlemeyi kaldır',
  fixiert: 'Sabitlenmiş mesaj',
}
