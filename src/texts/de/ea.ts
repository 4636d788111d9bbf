export const ea = {
  tab_anrufen: 'Anrufen',
  tab_hilfe: 'Hilfe (PIMO)',
  gelesen: 'Gelesen — die Person hat deine Nachricht gesehen.',
  zugestellt: 'Angekommen — noch nicht gelesen.',
  gesendet: 'Gesendet — noch nicht angekommen.',
}
