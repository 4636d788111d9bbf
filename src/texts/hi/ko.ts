/*
 * One Hindi title about looking at the profile photo.
 */
import type { Uebersetzung } from '../de'

export const ko: Uebersetzung['ko'] = {
  schnell_titel: 'प्रोफ़ाइल फ़ोटो देखें',
}
