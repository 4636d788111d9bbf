/*
 * Supplies Russian status labels running from first conversation through review to active or
 * declined.
 */
import type { Uebersetzung } from '../de'

export const pg: Uebersetzung['pg'] = {
  st_angesprochen: 'был разговор',
  st_interessiert: 'есть интерес',
  st_angemeldet: 'регистрация',
  st_in_pruefung: 'на проверке',
  st_aktiv: 'активен',
  st_abgesagt: 'отказ',
}
