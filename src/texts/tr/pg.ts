/*
 * Supplies Turkish status labels running from first conversation through review to active or
 * declined.
 */
import type { Uebersetzung } from '../de'

export const pg: Uebersetzung['pg'] = {
  st_angesprochen: 'görüşüldü',
  st_interessiert: 'ilgileniyor',
  st_angemeldet: 'kaydoldu',
  st_in_pruefung: 'inceleniyor',
  st_aktiv: 'aktif',
  st_abgesagt: 'reddetti',
}
