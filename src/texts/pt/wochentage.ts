// Written by scripts/texte-aus-intl.ts.
export const wochentage = {
  wt_0: 'segunda',
  wt_1: 'terça',
  wt_2: 'quarta',
  wt_3: 'quinta',
  wt_4: 'sexta',
  wt_5: 'sábado',
  wt_6: 'domingo',
}
