/*
 * Supplies Russian interface labels for tabs, notifications and the test banner; the simple view's
 * text quotes tab_chats.
 */
import type { Uebersetzung } from '../de'

export const ui: Uebersetzung['ui'] = {
  benachrichtigungen: 'Уведомления',
  pimo_oeffnen: 'Поговорить с PIMO',
  test_schild: 'Тест — видно только промоутерам · Сообщить об ошибке',
  tab_raeume: 'Комнаты',
  neu: 'Создать',
  tab_chats: 'Чаты',
  tab_ich: 'Я',
}
