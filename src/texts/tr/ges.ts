/*
 * Supplies the Turkish medical disclaimer and the consent text for health data.
 */
import type { Uebersetzung } from '../de'

/**
 * The helpline numbers are plain text grouped by country. The consent rules out advertising, AI
 * and outside cards, so a wider use of the data would contradict it.
 */
export const ges: Uebersetzung['ges'] = {
  hinweis:
    'VELUN tıbbi danışmanlığın yerini tutmaz. Acil durumda: İsviçre 144 (acil çağrı), 143 (Die Dargebotene Hand, herkes için destek hattı), 147 (çocuklar ve gençler) · Almanya 112, 0800 111 0 111 (telefonla destek) · Avusturya 144, 142 (telefonla destek).',
  einwilligung:
    "VELUN'un bu odadaki bilgilerimi (sağlık verileri) şifreli olarak saklamasını ve yalnızca «Sağlık» odasındaki öneriler için kullanmasını açıkça kabul ediyorum — asla reklam için, asla bir yapay zekâ için, asla dışarıdaki kartlarda değil. Hesaptan geri alınabilir.",
}
