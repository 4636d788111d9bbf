/*
 * Supplies Turkish safety advice for meetings: public place, tell a friend, consent can be
 * withdrawn, no paid offers.
 */
import type { Uebersetzung } from '../de'

export const intim: Uebersetzung['intim'] = {
  sicher_text:
    'Önce herkese açık bir yerde buluşun. Bir arkadaşına nerede olduğunu söyle — «Buluşmayı paylaş» yardımcı olur. Bir evet yalnızca şimdi için geçerlidir ve her an geri alınabilir. Para, hediye ya da eskort karşılığı teklifler yasaktır: lütfen şikâyet et.',
}
