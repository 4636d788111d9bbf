// Written by scripts/texte-aus-intl.ts.
export const wochentage = {
  wt_0: 'सोम',
  wt_1: 'मंगल',
  wt_2: 'बुध',
  wt_3: 'गुरु',
  wt_4: 'शुक्र',
  wt_5: 'शनि',
  wt_6: 'रवि',
}
