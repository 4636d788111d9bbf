// Written by scripts/texte-aus-intl.ts.
export const wochentage = {
  wt_0: 'Pzt',
  wt_1: 'Sal',
  wt_2: 'Çar',
  wt_3: 'Per',
  wt_4: 'Cum',
  wt_5: 'Cmt',
  wt_6: 'Paz',
}
