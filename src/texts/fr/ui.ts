/*
 * French labels for the app's main navigation, notifications, the assistant button and the test
 * badge.
 */
import type { Uebersetzung } from '../de'

export const ui: Uebersetzung['ui'] = {
  benachrichtigungen: 'Notifications',
  pimo_oeffnen: 'Parler avec PIMO',
  test_schild: 'Test — visible seulement pour les promoteurs · Signaler une erreur',
  tab_raeume: 'Espaces',
  neu: 'Créer',
  tab_chats: 'Discussions',
  tab_ich: 'Moi',
}
