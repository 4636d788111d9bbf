/*
 * Hindi notices about the profile photo and AI consent. Both _ki texts quote the same profile
 * entry, so its label must match in both.
 */
import type { Uebersetzung } from '../de'

export const js: Uebersetzung['js'] = {
  foto_nach_vorn: 'यह फ़ोटो अब तुम्हारी प्रोफ़ाइल फ़ोटो है — यही सबसे अच्छी है।',
  w_abwarten: 'इंतज़ार करना',
  coach_ki: 'कोच को AI के लिए तुम्हारी सहमति चाहिए — प्रोफ़ाइल में «PIMO से बातचीत» में।',
  uebersetzen_ki: 'अनुवाद को AI के लिए तुम्हारी सहमति चाहिए — प्रोफ़ाइल में «PIMO से बातचीत» में।',
}
