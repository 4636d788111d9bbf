/*
 * Supplies Turkish texts for a message request from someone outside the contacts.
 */
import type { Uebersetzung } from '../de'

/**
 * gemeinsam_1 and gemeinsam_n differ just in the number, as the Turkish noun keeps its singular
 * form.
 */
export const na: Uebersetzung['na'] = {
  anfrage_text: '{name} sana yazmak istiyor',
  nur_name: 'Sen kabul edene kadar birbirinizin yalnızca adını ve fotoğrafını görürsünüz.',
  annehmen: 'Kabul et · kişilere ekle',
  ignorieren: 'Yok say',
  nicht_kontakt: 'Kişilerinde yok',
  gemeinsam_1: '1 ortak kişi',
  gemeinsam_n: '{n} ortak kişi',
  blockiert_ok: 'Engellendi. {name} artık sana yazamaz.',
  label: 'Mesaj isteği',
}
