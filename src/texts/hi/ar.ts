/*
 * Two Hindi notes for a chat: archived, and marked as unread.
 */
import type { Uebersetzung } from '../de'

export const ar: Uebersetzung['ar'] = {
  archiviert: 'आर्काइव में',
  markiert: 'अपठित के रूप में चिह्नित',
}
