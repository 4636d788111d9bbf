/*
 * Supplies Turkish texts for finding out who invited a new user: from the clipboard, from a link,
 * by search, or added later.
 */
import type { Uebersetzung } from '../de'

/**
 * pflicht quotes the label of niemand word for word, so the two must change together. ablage_t
 * promises a single look at the clipboard for the invitation code alone, which binds the code that
 * reads it.
 */
export const ef: Uebersetzung['ef'] = {
  ablage: 'Davet mi edildin?',
  ablage_t:
    "VELUN'u bir davet bağlantısıyla mı indirdin? O zaman davet kodun panoda duruyor. VELUN bir kez bakar — yalnızca bu koda, başka hiçbir şeye değil.",
  aendern: 'değiştir',
  doch: 'Yine de {name}',
  frage: 'Seni kim davet etti?',
  gewaehlt: 'Davet eden: {name}',
  link_stimmt: 'Davet eden: {name} — doğru mu?',
  nachsehen: 'Bak',
  nein_anderer: 'Hayır, başka biri',
  nein_danke: 'Hayır, teşekkürler',
  nichts: 'Kimse bulunamadı. Adı, @adı, kodu ya da numarayı kontrol et.',
  niemand: 'Hiç kimse / bilmiyorum',
  pflicht: 'Lütfen seni kimin davet ettiğini söyle — ya da «Hiç kimse / bilmiyorum» seçeneğine dokun.',
  platz: 'Ad, @ad, kod ya da cep numarası',
  von: 'Seni {name} mi davet etti?',
  nachtrag_t: "Seni VELUN'a biri mi davet etti? O kişiyi burada belirt — böylece onun ekibinde olursun.",
  nachtrag_ok: 'Teşekkürler — davet edenin artık {name} olarak kayıtlı.',
}
