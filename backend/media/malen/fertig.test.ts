import sharp from 'sharp'
import type { Overlay } from '../../../src/media/overlay/typen'
import type { Auflage } from '../../../src/stories/typen'
import { app } from '../../app/app'
import { finden } from '../../finden'
import { probe } from '../../probe'

const BLAU = { r: 20, g: 60, b: 200 }

async function formular(overlay: Auflage | Overlay, mehr: Record<string, string> = {}) {
  const bild = await sharp({ create: { width: 360, height: 480, channels: 3, background: BLAU } })
    .jpeg()
    .toBuffer()
  const form = new FormData()
  form.append('datei', new Blob([new Uint8Array(bild)]), 'datei')
  form.append('overlay', JSON.stringify(overlay))
  for (const [name, wert] of Object.entries(mehr)) form.append(name, wert)
  return form
}

/** How much of a square around the middle is as red, green and blue as this, from 0 to 1. */
async function anteil(bild: Buffer, [r, g, b]: number[], y = 240): Promise<number> {
  const feld = { left: 140, top: y - 40, width: 80, height: 80 }
  const punkte = await sharp(bild).removeAlpha().extract(feld).raw().toBuffer()
  let wie = 0
  for (let i = 0; i < punkte.length; i += 3) {
    if ([r, g, b].every((soll = 0, k) => Math.abs((punkte[i + k] ?? 0) - soll) < 40)) wie++
  }
  return wie / (80 * 80)
}

const mitte = { x: 0.5, y: 0.5 }

test.each<[string, Overlay, number[], number]>([
  ['words', { texte: [{ text: 'MMMM', ...mitte, farbe: '#ffffff', groesse: 4 }] }, [255, 255, 255], 0.2],
  ['an emoji', { sticker: [{ art: 'emoji', motiv: '❤️', ...mitte, groesse: 4 }] }, [244, 67, 54], 0.4],
  [
    'a stamp',
    { sticker: [{ art: 'info', motiv: 'ort', text: 'Zug', stil: 'stempel', ...mitte, groesse: 2 }] },
    [227, 232, 248],
    0.2,
  ],
  ['a flag', { sticker: [{ art: 'emoji', motiv: '🇨🇭', ...mitte, groesse: 4 }] }, [255, 0, 0], 0.4],
  ['a drawn sticker', { sticker: [{ art: 'bild', motiv: 'sonne', ...mitte }] }, [255, 200, 87], 0.15],
  ['a look', { filter: 'sw' }, [64, 64, 64], 0.9],
])('a photo is saved with %s on it', async (_, overlay, farbe, mindestens) => {
  const { als, chat, zustand, lager } = probe()
  chat(['lea', 'noah'])
  const lea = als('lea')
  const { medium } = (await lea('POST', '/me/chats/lea-noah/medium', await formular(overlay))).daten
  const { url } = (await lea('GET', `/me/chatmedien/${medium.id}/link`)).daten
  const geladen = await app(lager).request(`${url}&laden=1`, {}, { incoming: { socket: {} } })
  expect(await anteil(Buffer.from(await geladen.arrayBuffer()), farbe)).toBeGreaterThan(mindestens)
  // The viewers draw it over the file themselves.
  const bloss = lager.dateien.lesen(zustand.media.medien[medium.id]?.dateien.ganz ?? '')
  if (overlay.texte) expect(await anteil(bloss ?? Buffer.alloc(0), farbe)).toBe(0)
})

test('what a story is covered with lies in its file, and its words where it stands small', async () => {
  const { als, zustand, lager } = probe()
  const overlay: Auflage = {
    striche: [
      {
        farbe: '#ff4f7a',
        dicke: 200,
        punkte: [
          [0.2, 0.5],
          [0.8, 0.5],
        ],
      },
    ],
    texte: [{ text: 'MMM', x: 0.5, y: 0.2, farbe: '#ffffff', groesse: 2.2 }],
  }
  const lea = als('lea')
  const { id } = (await lea('POST', '/me/stories', await formular(overlay, { sichtbarkeit: 'freunde' })))
    .daten
  const { ganz = '', fertig = '' } = zustand.stories.stories[id]?.dateien ?? {}
  const [bloss, klein] = [ganz, fertig].map((name) => lager.dateien.lesen(name) ?? Buffer.alloc(0)) as [
    Buffer,
    Buffer,
  ]
  expect(await anteil(bloss, [255, 79, 122])).toBeGreaterThan(0.7)
  expect(await anteil(klein, [255, 79, 122])).toBeGreaterThan(0.7)
  expect(await anteil(klein, [255, 255, 255], 96)).toBeGreaterThan(0.15)

  // One that is older than such pictures gets its own with the first look.
  const story = finden(zustand.stories.stories, id)
  delete story.dateien.fertig
  await lea('GET', `/stories/${id}/medien?vorschau=1&fertig=1`)
  const nachgeholt = lager.dateien.lesen(story.dateien.fertig ?? '') ?? Buffer.alloc(0)
  expect(await anteil(nachgeholt, [255, 255, 255], 96)).toBeGreaterThan(0.15)
})
