/*
 * Supplies Turkish texts that steer someone with an existing email account to log in instead of
 * registering twice.
 */
import type { Uebersetzung } from '../de'

/**
 * text says the phone number gets confirmed later, text_nummer that it was just confirmed and
 * comes along, so the choice depends on whether that step is done.
 */
export const sk: Uebersetzung['sk'] = {
  code: 'Giriş kodunu gönder',
  doch_neu: 'Yine de yeni kayıt',
  email: 'E-posta adresin',
  f_mail: 'Lütfen e-posta adresini gir.',
  ja: 'Evet, e-postamla giriş yap',
  nein: 'Hayır, yeniyim',
  text: 'Bir insan, bir hesap: daha önce e-postayla kaydolduysan onunla giriş yap — sohbetlerin ve arkadaşların kalır. Cep numaranı sonra hesapta onaylarsın.',
  text_nummer:
    'Bir insan, bir hesap: daha önce e-postayla kaydolduysan onunla giriş yap — sohbetlerin ve arkadaşların kalır, az önce onayladığın cep numarası da seninle gelir.',
  titel: 'E-postalı bir VELUN hesabın zaten var mı?',
}
