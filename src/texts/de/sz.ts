import type { Sternzeichen } from '../kennungen/sternzeichen'

export const sz = {
  steinbock: 'Steinbock',
  wassermann: 'Wassermann',
  fische: 'Fische',
  widder: 'Widder',
  stier: 'Stier',
  zwillinge: 'Zwillinge',
  krebs: 'Krebs',
  loewe: 'Löwe',
  jungfrau: 'Jungfrau',
  waage: 'Waage',
  skorpion: 'Skorpion',
  schuetze: 'Schütze',
} satisfies Record<Sternzeichen, string>
