export const kh = {
  titel: 'Kontakt hinzufügen',
}
