export const ent = {
  zurueck: 'Zurück',
  senden: 'Senden',
  blockieren: 'Blockieren',
  melden: 'Melden',
}
