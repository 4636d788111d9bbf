// Written by scripts/texte-aus-intl.ts.
export const wochentage = {
  wt_0: 'пн',
  wt_1: 'вт',
  wt_2: 'ср',
  wt_3: 'чт',
  wt_4: 'пт',
  wt_5: 'сб',
  wt_6: 'вс',
}
