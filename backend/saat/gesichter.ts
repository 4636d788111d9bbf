export type Schnitt = 'kurz' | 'tolle' | 'locken' | 'scheitel' | 'wellen' | 'bob' | 'glatze' | 'dutt' | 'pony'
export type Kleidung = 'tshirt' | 'hemd' | 'rollkragen' | 'blazer' | 'kapuze'
export type Szene =
  'studio' | 'see' | 'altstadt' | 'cafe' | 'wald' | 'training' | 'winter' | 'nacht' | 'buecher' | 'hund'

export type Merkmale = {
  geschlecht: 'frau' | 'mann'
  alter: number
  haut: string
  haar: string
  schnitt: Schnitt
  brille?: 'rund' | 'eckig'
  bart?: 'stoppeln' | 'voll' | 'schnauz'
  /** One entry a photo; the first is the profile picture. */
  fotos: readonly { szene: Szene; kleidung: Kleidung; farbe: string }[]
}

/** In the order of the demo members. */
export const GESICHTER: readonly Merkmale[] = [
  {
    geschlecht: 'frau',
    alter: 29,
    haut: '#f5c8ab',
    haar: '#d99a4e',
    schnitt: 'wellen',
    fotos: [
      { szene: 'see', kleidung: 'tshirt', farbe: '#fff3e6' },
      { szene: 'cafe', kleidung: 'rollkragen', farbe: '#2f6f73' },
      { szene: 'hund', kleidung: 'hemd', farbe: '#ff4f7a' },
    ],
  },
  {
    geschlecht: 'mann',
    alter: 32,
    haut: '#eab68f',
    haar: '#3a2430',
    schnitt: 'tolle',
    bart: 'stoppeln',
    fotos: [
      { szene: 'altstadt', kleidung: 'hemd', farbe: '#f7f1ee' },
      { szene: 'see', kleidung: 'kapuze', farbe: '#f2a541' },
      { szene: 'training', kleidung: 'tshirt', farbe: '#ffc857' },
    ],
  },
  {
    geschlecht: 'frau',
    alter: 26,
    haut: '#8d5438',
    haar: '#2a1822',
    schnitt: 'locken',
    fotos: [
      { szene: 'studio', kleidung: 'tshirt', farbe: '#ffc857' },
      { szene: 'altstadt', kleidung: 'blazer', farbe: '#ff4f7a' },
      { szene: 'winter', kleidung: 'kapuze', farbe: '#8b3dff' },
    ],
  },
  {
    geschlecht: 'mann',
    alter: 37,
    haut: '#f0bd9c',
    haar: '#a9532c',
    schnitt: 'kurz',
    brille: 'rund',
    bart: 'voll',
    fotos: [
      { szene: 'wald', kleidung: 'rollkragen', farbe: '#e9dccb' },
      { szene: 'hund', kleidung: 'hemd', farbe: '#3f6f8f' },
    ],
  },
  {
    geschlecht: 'frau',
    alter: 58,
    haut: '#f2c4a8',
    haar: '#dcd3d6',
    schnitt: 'bob',
    brille: 'eckig',
    fotos: [
      { szene: 'buecher', kleidung: 'hemd', farbe: '#ff7f6a' },
      { szene: 'hund', kleidung: 'rollkragen', farbe: '#5a3b8c' },
    ],
  },
  {
    geschlecht: 'mann',
    alter: 28,
    haut: '#6f4030',
    haar: '#20131c',
    schnitt: 'kurz',
    bart: 'schnauz',
    fotos: [
      { szene: 'training', kleidung: 'kapuze', farbe: '#ffc857' },
      { szene: 'nacht', kleidung: 'tshirt', farbe: '#f7f1ee' },
      { szene: 'altstadt', kleidung: 'rollkragen', farbe: '#3d6b5c' },
    ],
  },
  {
    geschlecht: 'frau',
    alter: 34,
    haut: '#dfa27f',
    haar: '#40232b',
    schnitt: 'dutt',
    fotos: [
      { szene: 'cafe', kleidung: 'rollkragen', farbe: '#ff4f7a' },
      { szene: 'see', kleidung: 'blazer', farbe: '#f4e6d4' },
      { szene: 'buecher', kleidung: 'tshirt', farbe: '#2f6f73' },
    ],
  },
  {
    geschlecht: 'mann',
    alter: 46,
    haut: '#eeb899',
    haar: '#a79da4',
    schnitt: 'scheitel',
    brille: 'eckig',
    fotos: [
      { szene: 'winter', kleidung: 'kapuze', farbe: '#d95b43' },
      { szene: 'cafe', kleidung: 'blazer', farbe: '#3c2a55' },
      { szene: 'see', kleidung: 'hemd', farbe: '#9fc3dd' },
    ],
  },
  {
    geschlecht: 'frau',
    alter: 31,
    haut: '#f1c8a0',
    haar: '#3b1d26',
    schnitt: 'pony',
    fotos: [
      { szene: 'nacht', kleidung: 'blazer', farbe: '#ff4f7a' },
      { szene: 'wald', kleidung: 'rollkragen', farbe: '#f2a541' },
      { szene: 'studio', kleidung: 'hemd', farbe: '#f7f1ee' },
    ],
  },
  {
    geschlecht: 'mann',
    alter: 40,
    haut: '#c98d66',
    haar: '#2a1822',
    schnitt: 'glatze',
    bart: 'voll',
    fotos: [
      { szene: 'hund', kleidung: 'tshirt', farbe: '#f7f1ee' },
      { szene: 'buecher', kleidung: 'hemd', farbe: '#c8385f' },
    ],
  },
  {
    geschlecht: 'frau',
    alter: 36,
    haut: '#e3ad87',
    haar: '#7a3f24',
    schnitt: 'dutt',
    brille: 'rund',
    fotos: [{ szene: 'studio', kleidung: 'blazer', farbe: '#8b3dff' }],
  },
]
