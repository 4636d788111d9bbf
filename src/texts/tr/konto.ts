/*
 * Supplies Turkish account page labels; the z_ entries name individual consents, so a rewording
 * must keep their scope.
 */
import type { Uebersetzung } from '../de'

export const konto: Uebersetzung['konto'] = {
  z_agb: 'Koşullar ve gizlilik',
  z_sensibel: 'Hassas profil alanları',
  z_biometrie: 'Selfie ile doğrulama (biyometri)',
  z_standort: 'Konum',
  z_marketing: 'Reklam e-postaları',
  z_kontakte: 'Kişi eşleştirme (uygulama)',
  z_gesundheit: 'Sağlık bilgileri (Sağlık odası)',
  z_geschuetzt_bilder: 'Korumalı alanda yapay zekâ ile görsel kontrolü',
  logout: 'Çıkış yap',
  titel: 'Hesabım',
}
