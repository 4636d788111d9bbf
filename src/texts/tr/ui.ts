/*
 * Turkish labels for tabs, notifications, creating something and the test badge, type-checked
 * against the `ui` section.
 */
import type { Uebersetzung } from '../de'

export const ui: Uebersetzung['ui'] = {
  benachrichtigungen: 'Bildirimler',
  pimo_oeffnen: 'PIMO ile konuş',
  test_schild: "Test — yalnızca promoter'lar görür · Hata bildir",
  tab_raeume: 'Odalar',
  neu: 'Oluştur',
  tab_chats: 'Sohbetler',
  tab_ich: 'Ben',
}
