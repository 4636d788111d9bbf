/*
 * Supplies Turkish texts for an emoji picker: search, recent items, group headings and skin tone.
 * An empty search and an empty recent list have separate messages.
 */
import type { Uebersetzung } from '../de'

export const emoji: Uebersetzung['emoji'] = {
  waehlen: 'Emoji seç',
  zuletzt: 'Son kullanılanlar',
  nichts: 'Emoji bulunamadı.',
  suchen: 'Emoji ara',
  zuletzt_leer: 'Son kullandığın emojiler burada görünür.',
  g_smileys: 'Yüzler ve kişiler',
  g_tiere: 'Hayvanlar ve doğa',
  g_essen: 'Yiyecek ve içecek',
  g_aktivitaeten: 'Aktiviteler',
  g_reisen: 'Seyahat ve yerler',
  g_objekte: 'Nesneler',
  g_symbole: 'Semboller',
  g_flaggen: 'Bayraklar',
  hautfarbe: 'Ten rengi',
}
