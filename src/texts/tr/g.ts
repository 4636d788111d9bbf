/*
 * Supplies general Turkish words for buttons, form labels and gender choices.
 */
import type { Uebersetzung } from '../de'

/**
 * andere and divers share one wording under two keys, so change them together.
 */
export const g: Uebersetzung['g'] = {
  nochmal: 'Tekrar dene',
  email: 'E-posta',
  passwort: 'Şifre',
  weiter: 'Devam',
  abbrechen: 'İptal',
  speichern: 'Kaydet',
  gespeichert: 'Kaydedildi.',
  schliessen: 'Kapat',
  oder: 'ya da',
  ja: 'Evet',
  nein: 'Hayır',
  land: 'Ülke',
  frau: 'Kadın',
  mann: 'Erkek',
  andere: 'Diğer',
  abgebrochen: 'İptal edildi.',
  divers: 'Diğer',
  zurueck: 'Geri',
  sprache: 'Dil',
}
