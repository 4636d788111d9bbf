import type { Uebersetzung } from '../de'

export const ui: Uebersetzung['ui'] = {
  benachrichtigungen: 'Notifiche',
  pimo_oeffnen: 'Parla con PIMO',
  test_schild: 'Test — visibile solo ai promoter · Segnala un errore',
  tab_raeume: 'Stanze',
  neu: 'Crea',
  tab_chats: 'Chat',
  tab_ich: 'Io',
}
