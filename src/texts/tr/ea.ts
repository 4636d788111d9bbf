/*
 * Supplies Turkish texts for the simple view: the offer to switch, its tabs, delivery states as
 * sentences, and confirmation questions.
 */
import type { Uebersetzung } from '../de'

/**
 * In ablehnen_frage the case ending sits on "kişisinin", so {name} can be inserted unchanged.
 * schalter_text repeats the tab names, so rewording tab_anrufen or tab_hilfe means editing it as
 * well.
 */
export const ea: Uebersetzung['ea'] = {
  tab_anrufen: 'Ara',
  tab_hilfe: 'Yardım (PIMO)',
  gelesen: 'Okundu — kişi mesajını gördü.',
  zugestellt: 'Ulaştı — henüz okunmadı.',
  gesendet: 'Gönderildi — henüz ulaşmadı.',
  alle: 'Tüm işlevleri göster',
  frage: "VELUN'u basit görünümde ister misin?",
  frage_text: 'Daha büyük yazı, daha az düğme.',
  frage_spaeter: 'Bunu hesapta her zaman değiştirebilirsin.',
  ja: 'Evet, basit görünüm',
  nein: 'Hayır, tüm işlevler',
  titel: 'Basit görünüm',
  schalter_text: 'Daha büyük yazı, daha az düğme: altta yalnızca Sohbetler, Ara ve Yardım.',
  konto: 'Hesabım',
  person: 'Kişi ekle',
  person_nummer: 'Telefon numarasıyla kişi ekle',
  adressbuch: 'Rehberimden',
  mehr: 'Diğer',
  ablehnen_frage: '{name} kişisinin isteği gerçekten reddedilsin mi?',
  loeschen_frage: 'Bu mesaj gerçekten silinsin mi?',
}
