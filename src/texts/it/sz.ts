import type { Uebersetzung } from '../de'

export const sz: Uebersetzung['sz'] = {
  steinbock: 'Capricorno',
  wassermann: 'Acquario',
  fische: 'Pesci',
  widder: 'Ariete',
  stier: 'Toro',
  zwillinge: 'Gemelli',
  krebs: 'Cancro',
  loewe: 'Leone',
  jungfrau: 'Vergine',
  waage: 'Bilancia',
  skorpion: 'Scorpione',
  schuetze: 'Sagittario',
}
