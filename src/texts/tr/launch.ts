/*
 * Supplies the Turkish confidentiality notice and the sentence confirming it; details of others
 * are described as following that confirmation.
 */
import type { Uebersetzung } from '../de'

export const launch: Uebersetzung['launch'] = {
  vertraulich_text:
    'Burada gördüğün burada kalır: fikirler, rakamlar ya da adlar üçüncü kişilere aktarılmaz. Başkalarının ayrıntılarını ancak bu onaydan sonra görürsün — bazılarını ancak bir bağlantıdan sonra. Yatırım danışmanlığı değildir, halka arz değildir.',
  vertraulich_ok: 'Gizliliği onaylıyorum.',
}
