// Written by scripts/texte-aus-intl.ts.
export const wochentage = {
  wt_0: 'pon.',
  wt_1: 'wt.',
  wt_2: 'śr.',
  wt_3: 'czw.',
  wt_4: 'pt.',
  wt_5: 'sob.',
  wt_6: 'niedz.',
}
