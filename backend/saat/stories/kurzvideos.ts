import { aufenthalt } from '../../map/ort'
import { ankreuzen } from '../../rooms/angekreuzt'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import type { Szene } from '../gesichter'

const STUNDE = 3600_000

interface Demovideo {
  von: string
  /** Hours ago. */
  vor: number
  text: string
  raum?: string
  szene: Szene
  /** The demo member whose face is in it, by their place. */
  gesicht?: number
  musik: string
  herzen?: string[]
  kommentare?: [von: string, text: string][]
}

export const DEMOVIDEOS: readonly Demovideo[] = [
  {
    ...{ von: 'tim', vor: 5, raum: 'wandern', szene: 'see', musik: 'morgen-am-see' },
    text: 'Halb sechs am Thunersee. Für dieses Licht stehe ich auf.',
    herzen: ['lea', 'nina', 'luca', 'mia'],
    kommentare: [
      ['nina', 'Nächstes Mal komme ich mit!'],
      ['luca', 'Wie kalt war es?'],
      ['tim', 'Fragt nicht. Kaffee war dabei.'],
    ],
  },
  {
    ...{ von: 'nina', vor: 9, raum: 'velo', szene: 'altstadt', musik: 'tanz-in-der-kueche' },
    text: 'Probefahrt mit dem Velo aus dem Keller. Es bremst sogar.',
    herzen: ['tim', 'noah'],
    kommentare: [['tim', 'Die Klingel ist das Beste.']],
  },
  {
    ...{ von: 'noah', vor: 14, szene: 'training', gesicht: 1, musik: 'gipfelsturm' },
    text: 'Tag 30 von 30. Ich kann nicht mehr sitzen.',
    herzen: ['mia', 'lea'],
  },
  {
    ...{ von: 'mia', vor: 20, szene: 'cafe', gesicht: 2, musik: 'laternenlicht' },
    text: 'Mein Tisch, mein Kuchen, mein Regentag.',
    herzen: ['noah', 'luca', 'celine'],
    kommentare: [['celine', 'Welcher Kuchen ist das?']],
  },
  {
    ...{ von: 'luca', vor: 27, raum: 'wandern', szene: 'wald', gesicht: 3, musik: 'morgen-am-see' },
    text: 'Steinpilze gefunden. Wo, sage ich nicht.',
    herzen: ['ruth'],
  },
  {
    ...{ von: 'sofia', vor: 33, szene: 'nacht', musik: 'nachtbus-nach-hause' },
    text: 'Zürich um drei, und alle Ampeln sind grün.',
  },
  {
    ...{ von: 'ruth', vor: 46, raum: 'jassen', szene: 'buecher', gesicht: 4, musik: 'laternenlicht' },
    text: 'Wer zuletzt jasst, jasst am besten.',
    herzen: ['luca', 'lea'],
  },
  {
    ...{ von: 'tim', vor: 58, szene: 'hund', musik: 'tanz-in-der-kueche' },
    text: 'Das ist Balu. Er bewacht meinen Schlaf, also nichts.',
    herzen: ['mia', 'nina', 'ruth', 'noah', 'lea'],
    kommentare: [['ruth', 'Den nehme ich sofort.']],
  },
  {
    ...{ von: 'samuel', vor: 70, szene: 'see', gesicht: 9, musik: 'morgen-am-see' },
    text: 'Zehn Kilometer am Wasser, kein Handy. Fast keins.',
  },
  {
    ...{ von: 'marco', vor: 95, szene: 'altstadt', musik: 'nachtbus-nach-hause' },
    text: 'Das Licht am Nachmittag. Ich sagte ja, ich rede zu lange darüber.',
    herzen: ['sofia'],
  },
  {
    ...{ von: 'chiara', vor: 120, szene: 'winter', gesicht: 8, musik: 'gipfelsturm' },
    text: 'Erste Spur des Jahres.',
    herzen: ['tim', 'luca'],
  },
  {
    ...{ von: 'lea', vor: 30, raum: 'wandern', szene: 'wald', gesicht: 0, musik: 'morgen-am-see' },
    text: 'Eine Stunde ohne Empfang. Es geht.',
    herzen: ['mia', 'noah', 'tim'],
    kommentare: [['mia', 'Ich habe dich angerufen!']],
  },
]

/** What the demo members have posted; their films are made when first asked for. */
export function demoVideos(zustand: Zustand): void {
  const da = (wer: string) => zustand.mitglieder[wer] !== undefined
  DEMOVIDEOS.forEach(({ von, vor, text, raum, herzen = [], kommentare = [] }, i) => {
    if (!da(von)) return
    if (raum) ankreuzen(zustand, von, raum)
    const at = jetzt() - vor * STUNDE
    const name = `kurz-${i}`
    const wo = aufenthalt(zustand, von)?.punkt
    zustand.kurzvideos.videos[name] = {
      ...{ von, at, text, oeffentlich: true, stand: 'approved', dauer: 6, ausgeblendet: {} },
      ...(raum && { raum }),
      ...(wo && { wo: { lat: wo.lat, lon: wo.lon } }),
      dateien: { ganz: `${name}-film`, still: name },
      herzen: Object.fromEntries(herzen.filter(da).map((wer) => [wer, at + STUNDE])),
      kommentare: kommentare
        .filter(([wer]) => da(wer))
        .map(([wer, worte], nr) => ({ id: String(nr), von: wer, at: at + (nr + 1) * STUNDE, text: worte })),
    }
  })
}
