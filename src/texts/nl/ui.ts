import type { Uebersetzung } from '../de'

export const ui: Uebersetzung['ui'] = {
  benachrichtigungen: 'Meldingen',
  pimo_oeffnen: 'Met PIMO praten',
  test_schild: 'Test — alleen zichtbaar voor promoters · Fout melden',
  tab_raeume: 'Ruimtes',
  neu: 'Nieuw maken',
  tab_chats: 'Chats',
  tab_ich: 'Ik',
}
