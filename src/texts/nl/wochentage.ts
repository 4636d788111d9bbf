// Written by scripts/texte-aus-intl.ts.
export const wochentage = {
  wt_0: 'ma',
  wt_1: 'di',
  wt_2: 'wo',
  wt_3: 'do',
  wt_4: 'vr',
  wt_5: 'za',
  wt_6: 'zo',
}
