import type { Uebersetzung } from '../de'

export const gruppe: Uebersetzung['gruppe'] = {
  zu_zweit: 'Najlepiej we dwoje',
  kleine_gruppe: 'Chętnie w małej grupie',
  beides: 'Jedno i drugie, zależnie',
  egal: 'Wszystko mi jedno',
  grosse_runde: 'Chętnie w dużym gronie',
}
