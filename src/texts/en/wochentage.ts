// Written by scripts/texte-aus-intl.ts.
export const wochentage = {
  wt_0: 'Mon',
  wt_1: 'Tue',
  wt_2: 'Wed',
  wt_3: 'Thu',
  wt_4: 'Fri',
  wt_5: 'Sat',
  wt_6: 'Sun',
}
