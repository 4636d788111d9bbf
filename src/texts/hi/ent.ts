/*
 * Four short Hindi action labels: back, send, block and report.
 */
import type { Uebersetzung } from '../de'

export const ent: Uebersetzung['ent'] = {
  zurueck: 'वापस',
  senden: 'भेजें',
  blockieren: 'ब्लॉक करें',
  melden: 'रिपोर्ट करें',
}
