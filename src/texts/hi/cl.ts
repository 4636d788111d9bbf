/*
 * Hindi texts that invite chat users to the full profile, with camera and friends labels.
 */
import type { Uebersetzung } from '../de'

export const cl: Uebersetzung['cl'] = {
  entdecken_text:
    'तुम अपने दोस्तों से मुफ़्त चैट करते हो। पूरी VELUN प्रोफ़ाइल से तुम ऐसे नए लोगों से भी मिलते हो जो तुमसे मेल खाते हैं — रूम, इवेंट और PIMO के साथ।',
  kamera: 'कैमरा',
  freunde: 'दोस्त',
}
