import { LEERE_RUNDE } from '../../rooms/runden/runde'
import type { Runde } from '../../rooms/runden/typen'
import type { Zustand } from '../../zustand'
import { rundeAnlegen } from '../runden'

const STUNDE = 3600_000

interface Kundenraum extends Partial<Runde> {
  id: string
  name: string
  raum: string
  leute: string[]
  vor: number
  worte: [string, string][]
}

const RAEUME: readonly Kundenraum[] = [
  {
    id: 'k_jassrunde',
    name: 'Jassrunde Länggasse',
    raum: 'jassen',
    region: 'Bern',
    beschreibung: 'Jeden zweiten Donnerstag ein Schieber, danach etwas Kleines zu essen. Üben darf man auch.',
    leute: ['lea', 'samuel', 'nina', 'tim', 'celine', 'stefan', 'jan', 'luca', 'mia', 'elif', 'ruth'],
    gastgeber: ['lea', 'samuel'],
    vor: 3 * STUNDE,
    worte: [
      ['samuel', 'Donnerstag sind wir zehn, es reicht für zwei Tische.'],
      ['celine', 'Ich bringe die Karten mit den neuen Bildern.'],
      ['ruth', 'Gerne wieder mit Undenufe!'],
    ],
  },
  {
    id: 'k_sonntagstour',
    name: 'Sonntagstouren im Oberland',
    raum: 'wandern',
    region: 'Bern',
    art: 'offen',
    beschreibung: 'Vier bis fünf Stunden, gemütlich, mit dem Zug hin und zurück.',
    leute: ['luca', 'samuel', 'nina'],
    gastgeber: ['luca'],
    vor: 30 * STUNDE,
    worte: [['luca', 'Diesen Sonntag: von Kandersteg zum Oeschinensee.']],
  },
  {
    id: 'k_spieleltern',
    name: 'Brettspiele nach Feierabend',
    raum: 'brettspiele',
    region: 'Bern',
    beschreibung: 'Nur kurze Spiele, Schluss um zehn.',
    leute: ['noah', 'elif'],
    gastgeber: ['noah'],
    eingeladen: { lea: 'noah' },
    vor: 50 * STUNDE,
    worte: [['noah', 'Wer hat ein gutes Spiel für sechs?']],
  },
]

/** Rooms of the demo members: Lea hosts one, is asked into another and could join a third. */
export function demoKundenraeume(zustand: Zustand): void {
  for (const { id, name, raum, leute, vor, worte, ...runde } of RAEUME) {
    if (!leute.every((wer) => zustand.mitglieder[wer])) continue
    rundeAnlegen(zustand, { id, art: 'gruppe', name, raum, leute, vor, worte })
    zustand.runden.runden[id] = { ...structuredClone(LEERE_RUNDE), ...runde }
  }
}
