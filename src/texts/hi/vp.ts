/*
 * One Hindi text on what the complete profile adds.
 */
import type { Uebersetzung } from '../de'

export const vp: Uebersetzung['vp'] = {
  text: 'पूरी VELUN प्रोफ़ाइल से तुम नए लोगों से मिलते हो: सुझाव, रूम, इवेंट, PIMO। तुम्हारे चैट और दोस्त वैसे ही रहते हैं।',
}
