export const pimo_emoji = {
  hallo: 'Hallo',
  verliebt: 'Verliebt',
  kuss: 'Kuss',
  lachen: 'Lachen',
  frech: 'Frech',
  liebe: 'Liebe',
  muede: 'Müde',
  daumen: 'Daumen hoch',
  wow: 'Wow',
  traurig: 'Traurig',
  party: 'Party',
  danke: 'Danke',
}
