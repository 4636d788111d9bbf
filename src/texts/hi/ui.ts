/*
 * Hindi labels for the main navigation, notifications, the assistant button and the test badge.
 */
import type { Uebersetzung } from '../de'

export const ui: Uebersetzung['ui'] = {
  benachrichtigungen: 'सूचनाएँ',
  pimo_oeffnen: 'PIMO से बात करें',
  test_schild: 'टेस्ट — केवल प्रमोटर देखते हैं · गड़बड़ी बताएँ',
  tab_raeume: 'रूम',
  neu: 'नया बनाएँ',
  tab_chats: 'चैट',
  tab_ich: 'मैं',
}
