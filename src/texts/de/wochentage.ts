// Written by scripts/texte-aus-intl.ts.
export const wochentage = {
  wt_0: 'Mo',
  wt_1: 'Di',
  wt_2: 'Mi',
  wt_3: 'Do',
  wt_4: 'Fr',
  wt_5: 'Sa',
  wt_6: 'So',
}
