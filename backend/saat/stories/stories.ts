import type { Auflage, Publikum } from '../../../src/stories/typen'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import type { Szene } from '../gesichter'

const MINUTE = 60_000
const TAGE = 24 * 60

interface Demostory {
  von: string
  /** Minutes ago. */
  vor: number
  fuer: Publikum
  /** None where it is nothing but a text. */
  szene?: Szene
  /** The demo member whose face is in it, by their place. */
  gesicht?: number
  film?: boolean
  album?: boolean
  overlay: Auflage
  /** Who has seen it, with what they reacted. */
  gesehen?: Record<string, string>
  stimmen?: Record<string, number>
}

const text = (worte: string, y: number, farbe = '#ffffff', groesse = 1.5) => ({
  ...{ text: worte, x: 0.5, y, farbe, groesse },
})

export const DEMOSTORIES: readonly Demostory[] = [
  {
    von: 'mia',
    vor: 480,
    fuer: 'freunde',
    szene: 'see',
    gesicht: 2,
    overlay: { texte: [text('Schon im Wasser gewesen!', 0.12)], musik: 'morgen-am-see' },
    gesehen: { noah: '😍' },
  },
  {
    von: 'mia',
    vor: 350,
    fuer: 'freunde',
    szene: 'altstadt',
    overlay: {
      sticker: [
        {
          ...{ art: 'umfrage', x: 0.5, y: 0.55 },
          umfrage: { frage: 'Zum Zmittag?', optionen: ['Ramen', 'Pizza', 'Beides'] },
        },
      ],
    },
    gesehen: { noah: '' },
    stimmen: { noah: 1 },
  },
  {
    von: 'mia',
    vor: 95,
    fuer: 'enge_freunde',
    szene: 'cafe',
    gesicht: 2,
    overlay: { sticker: [{ art: 'frage', x: 0.5, y: 0.7, frage: 'Was soll ich heute backen?' }] },
  },
  {
    von: 'noah',
    vor: 300,
    fuer: 'matches',
    szene: 'nacht',
    film: true,
    overlay: { beschriftung: 'Die letzte Runde um den Block.' },
  },
  {
    von: 'noah',
    vor: 180,
    fuer: 'matches',
    szene: 'training',
    gesicht: 1,
    overlay: { texte: [text('Muskelkater: ja.', 0.14, '#ffc857')], musik: 'gipfelsturm' },
  },
  {
    von: 'luca',
    vor: 600,
    fuer: 'freunde',
    szene: 'wald',
    gesicht: 3,
    overlay: { sticker: [{ art: 'ort', x: 0.5, y: 0.16, name: 'Oeschinensee' }] },
    gesehen: { lea: '👍' },
  },
  {
    von: 'luca',
    vor: 560,
    fuer: 'freunde',
    szene: 'winter',
    film: true,
    overlay: { beschriftung: 'Oben liegt noch Schnee.', musik: 'laternenlicht' },
  },
  {
    von: 'tim',
    vor: 240,
    fuer: 'raum:wandern',
    szene: 'see',
    overlay: {
      texte: [text('Sonnenaufgang auf dem Gurten', 0.2)],
      sticker: [{ art: 'komm_mit', x: 0.5, y: 0.75, erlebnis_id: 'treffen-0' }],
    },
  },
  {
    von: 'ruth',
    vor: 700,
    fuer: 'meine_raeume',
    szene: 'hund',
    overlay: { beschriftung: 'Bis zur Mittelstation ging es gut.' },
  },
  {
    von: 'elif',
    vor: 130,
    fuer: 'gruppe:spielabend',
    szene: 'buecher',
    overlay: { texte: [text('Welches nehmen wir am Mittwoch mit?', 0.1, '#160a1c', 1)] },
  },
  {
    von: 'lea',
    vor: 420,
    fuer: 'freunde',
    szene: 'hund',
    gesicht: 0,
    overlay: { texte: [text('Er hat den Ball gefunden.', 0.12)], musik: 'tanz-in-der-kueche' },
    gesehen: { mia: '😂', luca: '' },
  },
  {
    von: 'lea',
    vor: 60,
    fuer: 'freunde',
    szene: 'see',
    overlay: {
      sticker: [
        {
          ...{ art: 'umfrage', x: 0.5, y: 0.5 },
          umfrage: { frage: 'Berg oder See?', optionen: ['Berg', 'See'] },
        },
      ],
    },
    gesehen: { mia: '❤️' },
    stimmen: { mia: 1 },
  },
  {
    von: 'mia',
    vor: 40,
    fuer: 'freunde',
    overlay: {
      textstatus: { text: 'Wer kommt heute Abend an den See?', hintergrund: '#0ea5e9', schrift: 'klar' },
    },
  },
  {
    von: 'lea',
    vor: 6 * TAGE,
    fuer: 'freunde',
    szene: 'winter',
    album: true,
    overlay: { sticker: [{ art: 'ort', x: 0.5, y: 0.2, name: 'Säntis' }] },
    gesehen: { mia: '😍', luca: '' },
  },
  {
    von: 'lea',
    vor: 34 * TAGE,
    fuer: 'meine_raeume',
    szene: 'wald',
    overlay: { beschriftung: 'Pilze: drei. Zecken: keine.' },
  },
  {
    von: 'lea',
    vor: 71 * TAGE,
    fuer: 'enge_freunde',
    szene: 'cafe',
    film: true,
    overlay: { sticker: [{ art: 'ort', x: 0.5, y: 0.2, name: 'Café Kairo' }] },
  },
]

/** What the demo members have shown today; their pictures are drawn when first asked for. */
export function demoStories({ stories, mitglieder }: Zustand): void {
  DEMOSTORIES.forEach(({ von, vor, fuer, film, album, overlay, gesehen = {}, stimmen = {} }, i) => {
    if (!mitglieder[von]) return
    const at = jetzt() - vor * MINUTE
    const name = `story-${i}`
    const leute = Object.entries(gesehen).filter(([wer]) => mitglieder[wer])
    stories.stories[name] = {
      ...{ von, at, fuer, overlay, width: 1080, height: 1920, stand: 'approved', stimmen },
      ...(film ? { art: 'video', dauer: 6 } : { art: 'foto' }),
      ...(album && { album }),
      dateien: overlay.textstatus ? {} : film ? { ganz: `${name}-film`, still: name } : { ganz: name },
      gesehen: Object.fromEntries(leute.map(([wer]) => [wer, { at: at + 5 * MINUTE, zeigen: true }])),
      reaktionen: Object.fromEntries(leute.filter(([, emoji]) => emoji)),
    }
  })
}
