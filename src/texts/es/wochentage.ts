// Written by scripts/texte-aus-intl.ts.
export const wochentage = {
  wt_0: 'lun',
  wt_1: 'mar',
  wt_2: 'mié',
  wt_3: 'jue',
  wt_4: 'vie',
  wt_5: 'sáb',
  wt_6: 'dom',
}
