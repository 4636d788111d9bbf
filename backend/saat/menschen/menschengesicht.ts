import type { Kleidung, Merkmale, Schnitt, Szene } from '../gesichter'
import { MENSCHEN } from './menschenListe'

const HAUT = ['#f5c8ab', '#eab68f', '#dfa27f', '#c98d66', '#8d5438', '#f1c8a0', '#6f4030']
const HAAR = ['#3a2430', '#d99a4e', '#7a3f24', '#20131c', '#a9532c', '#5a3b2c']
const FRAUEN: Schnitt[] = ['wellen', 'bob', 'dutt', 'pony', 'locken']
const MAENNER: Schnitt[] = ['kurz', 'tolle', 'scheitel', 'locken', 'glatze']
const SZENEN: Szene[] = [
  'see',
  'altstadt',
  'cafe',
  'wald',
  'studio',
  'buecher',
  'training',
  'winter',
  'nacht',
  'hund',
]
const KLEIDUNG: Kleidung[] = ['tshirt', 'hemd', 'rollkragen', 'blazer', 'kapuze']
const FARBEN = ['#2f6f73', '#ff4f7a', '#f7f1ee', '#ffc857', '#5a3b8c', '#3f6f8f', '#d95b43']

/** How the person in this place looks; each number gives another face. */
export function menschengesicht(i: number): Merkmale {
  const einer = MENSCHEN[i % MENSCHEN.length] ?? { geschlecht: 'frau', jahr: 1990, name: '' }
  const reihum = <T>(werte: readonly T[], mal: number) =>
    werte[(i * mal + Math.floor(i / 7)) % werte.length] as T
  const mann = einer.geschlecht === 'mann' || (einer.geschlecht === 'andere' && i % 2 === 1)
  return {
    geschlecht: mann ? 'mann' : 'frau',
    alter: 2026 - einer.jahr,
    haut: reihum(HAUT, 3),
    haar: 2026 - einer.jahr > 55 ? '#dcd3d6' : reihum(HAAR, 5),
    schnitt: reihum(mann ? MAENNER : FRAUEN, 2),
    brille: i % 5 === 2 ? 'rund' : i % 7 === 3 ? 'eckig' : undefined,
    bart: mann ? ([undefined, 'stoppeln', 'voll', undefined, 'schnauz'] as const)[i % 5] : undefined,
    fotos: [0, 1, 2].map((n) => ({
      szene: reihum(SZENEN.slice(n).concat(SZENEN.slice(0, n)), 3),
      kleidung: reihum(KLEIDUNG.slice(n).concat(KLEIDUNG.slice(0, n)), 2),
      farbe: reihum(FARBEN.slice(n).concat(FARBEN.slice(0, n)), 4),
    })),
  }
}
