export const code = {
  bestaetigen: 'Bestätigen',
}
