export const ui = {
  tab_raeume: 'Räume',
  tab_chats: 'Chats',
  tab_ich: 'Ich',
  neu: 'Neu erstellen',
  benachrichtigungen: 'Benachrichtigungen',
  pimo_oeffnen: 'Mit PIMO reden',
  test_schild: 'Test — nur für Promoter sichtbar · Fehler melden',
}
