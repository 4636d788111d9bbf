export const ii = {
  d_1h: '1 Stunde',
  d_4h: '4 Stunden',
  d_heute: 'Heute',
  d_nie: 'Nicht löschen',
}
