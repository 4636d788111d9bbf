import type { Uebersetzung } from '../de'

export const ui: Uebersetzung['ui'] = {
  benachrichtigungen: 'Notifications',
  pimo_oeffnen: 'Talk to PIMO',
  test_schild: 'Test — only visible to promoters · Report a problem',
  tab_raeume: 'Rooms',
  neu: 'Create',
  tab_chats: 'Chats',
  tab_ich: 'Me',
}
