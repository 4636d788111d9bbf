import { themenchat, themenchats } from '../chats/themenchat'
import { luftlinie } from '../map/ort'
import { REGIONSORTE } from '../map/regionsorte'
import { t } from '../texte'
import type { Zustand } from '../zustand'
import { idVon } from './menschen/menschen'
import { MENSCHEN } from './menschen/menschenListe'
import { rundeAnlegen } from './runden'

const STUNDE = 3600_000
const REGIONEN = ['Bern', 'Zürich', 'Luzern', 'Basel-Stadt'] as const

/** What they talk about, the same in each region: nobody is in two chats of a topic. */
const WORTE = {
  freundschaft: [
    'Neu in der Gegend. Wo lernt man hier am ehesten Leute kennen?',
    'Beim Znacht am Donnerstag. Komm doch einfach mit.',
  ],
  tagesausflug: [
    'Am Sonntag soll es trocken bleiben. Wer will raus?',
    'Ich! Mit dem Zug los, zu Fuss zurück?',
    'Abfahrt kurz nach neun, ich nehme Kaffee mit.',
  ],
  jassen: ['Uns fehlt am Freitag noch jemand für den Schieber.', 'Bin dabei, wenn ich nicht zählen muss.'],
  brettspiele: [
    'Wer kennt ein Spiel für fünf, das unter einer Stunde bleibt?',
    'Etwas Kooperatives, dann streitet auch niemand.',
    'Ich bringe am Mittwoch zwei zur Auswahl mit.',
  ],
  musik: [
    'Suche jemanden mit Bass oder Cajón, nur zum Spass.',
    'Cajón habe ich. Wie laut darf es bei dir sein?',
  ],
  konzerte: ['Ich habe eine Karte übrig für Samstag.', 'Sehr gern! Stehplatz?', 'Ja, ganz vorn.'],
  kochen: [
    'Was macht ihr mit drei Kilo Zwetschgen?',
    'Einen Teil einfrieren und uns alle zum Kuchen einladen.',
  ],
  essen: ['Wo gibt es am Sonntagabend noch etwas Gutes?', 'Am Bahnhof, beim kleinen Thai neben der Post.'],
  velo: ['Feierabendrunde heute um sechs, gemütliches Tempo.', 'Warte auf mich, ich habe noch Gegenwind.'],
  wandern: [
    'Welche Tour geht auch mit müden Knien?',
    'Hinauf mit der Bahn, hinunter auch. Dazwischen ist es flach.',
  ],
  business_alle: [
    'Wer hat Erfahrung mit der ersten Anstellung?',
    'Ich, letztes Jahr. Frag ruhig, das meiste war einfacher als gedacht.',
  ],
} as const

/** In the largest regions somebody is there already, in the topics that most choose first. */
export function demoThemenrunden(zustand: Zustand): void {
  const leute = MENSCHEN.map(({ name, region }) => ({ wer: idVon(name), wo: naechste(region) })).filter(
    ({ wer }) => zustand.mitglieder[wer],
  )
  Object.entries(WORTE).forEach(([raum, worte], i) => {
    for (const region of REGIONEN) {
      if (themenchats(zustand, raum).some((chat) => chat.region === region)) continue
      const hier = leute
        .filter(({ wer, wo }) => wo === region && !themenchat(zustand, wer, raum))
        // Not everybody is everywhere.
        .filter((_, n) => (n + i) % 3)
        .map(({ wer }) => wer)
      if (hier.length < 2) continue
      rundeAnlegen(zustand, {
        id: `thema:${raum}:${region}`,
        art: 'thema',
        leute: hier,
        name: t(`raum.${raum}`, raum),
        raum,
        region,
        vor: (2 + i * 3) * STUNDE,
        worte: worte.map((text, n) => [hier[n % hier.length] ?? '', text]),
        verdeckt: hier.slice(-1),
      })
    }
  })
}

/** The region of these that somebody from there goes to. */
function naechste(region: string): string | undefined {
  const von = REGIONSORTE[region]
  const km = (nach: string) => {
    const ziel = REGIONSORTE[nach]
    return von && ziel ? luftlinie(von, ziel) : Number.POSITIVE_INFINITY
  }
  return REGIONEN.toSorted((a, b) => km(a) - km(b))[0]
}
