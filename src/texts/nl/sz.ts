import type { Uebersetzung } from '../de'

export const sz: Uebersetzung['sz'] = {
  steinbock: 'Steenbok',
  wassermann: 'Waterman',
  fische: 'Vissen',
  widder: 'Ram',
  stier: 'Stier',
  zwillinge: 'Tweelingen',
  krebs: 'Kreeft',
  loewe: 'Leeuw',
  jungfrau: 'Maagd',
  waage: 'Weegschaal',
  skorpion: 'Schorpioen',
  schuetze: 'Boogschutter',
}
