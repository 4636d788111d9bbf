export const ent = {
  zurueck: 'Zurück',
  senden: 'Senden',
}
