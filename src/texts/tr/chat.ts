/*
 * Supplies the Turkish notices and day labels for a conversation, including why writing is
 * blocked.
 */
import type { Uebersetzung } from '../de'

export const chat: Uebersetzung['chat'] = {
  beendet: 'Bu bağlantı sona erdi.',
  erst_verif: 'Yazabilmek için önce fotoğraf doğrulamanı yap.',
  inaktiv: 'Bu hesap artık aktif değil.',
  heute: 'Bugün',
  gestern: 'Dün',
  bevor: 'Buluşmadan önce',
  uebersetzen: 'Çevir',
}
