// Written by scripts/texte-aus-intl.ts.
export const wochentage = {
  wt_0: 'lun',
  wt_1: 'mar',
  wt_2: 'mer',
  wt_3: 'gio',
  wt_4: 'ven',
  wt_5: 'sab',
  wt_6: 'dom',
}
