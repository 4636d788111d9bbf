/*
 * One Hindi line saying that friends with the user's number can find them.
 */
import type { Uebersetzung } from '../de'

export const tfb: Uebersetzung['tfb'] = {
  zeile: 'जिन दोस्तों के पास तुम्हारा नंबर है, वे तुम्हें VELUN पर पाते हैं — अकाउंट में कभी भी बदलो',
}
