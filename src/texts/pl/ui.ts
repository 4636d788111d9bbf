/*
 * Labels the Polish main navigation, notifications and create button, plus a badge that promoters
 * see.
 */
import type { Uebersetzung } from '../de'

export const ui: Uebersetzung['ui'] = {
  benachrichtigungen: 'Powiadomienia',
  pimo_oeffnen: 'Porozmawiaj z PIMO',
  test_schild: 'Test — widoczne tylko dla promotorów · Zgłoś błąd',
  tab_raeume: 'Pokoje',
  neu: 'Utwórz',
  tab_chats: 'Czaty',
  tab_ich: 'Ja',
}
