/*
 * Labels Portuguese navigation tabs, notifications and create button, plus a test badge for
 * promoters.
 */
import type { Uebersetzung } from '../de'

export const ui: Uebersetzung['ui'] = {
  benachrichtigungen: 'Notificações',
  pimo_oeffnen: 'Falar com a PIMO',
  test_schild: 'Teste — só visível para promotores · Comunicar um erro',
  tab_raeume: 'Salas',
  neu: 'Criar',
  tab_chats: 'Chats',
  tab_ich: 'Eu',
}
