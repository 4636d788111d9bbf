export const sg = {
  st_hi: 'Hi',
  st_liebe: 'Liebe',
  st_haha: 'haha',
  st_traurig: 'Traurig',
  st_wow: 'Wow',
  st_danke: 'Danke',
  ort_kommt: 'Standort senden geht in diesem Gespräch nicht. In Chats und Gruppen: ＋ → 📍 Standort.',
  st_ort: '📍 Standort',
}
