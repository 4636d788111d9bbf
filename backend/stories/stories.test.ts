import sharp from 'sharp'
import type { Publikum } from '../../src/stories/typen'
import { LEER } from '../experiences/leer'
import { probe } from '../probe'
import { uhrStellen } from '../uhr'

afterEach(() => uhrStellen(0))

async function foto(farbe: string, felder: Record<string, string> = {}) {
  const bild = sharp({ create: { width: 90, height: 160, channels: 3, background: farbe } })
  const form = new FormData()
  form.append('datei', new Blob([new Uint8Array(await bild.png().toBuffer())]), 'story.jpg')
  for (const [name, wert] of Object.entries({ sichtbarkeit: 'freunde', ...felder })) form.append(name, wert)
  return form
}

/** Lea is a friend of Mia and Noah, who is close to her. */
async function freundinnen() {
  const hier = probe()
  const [lea, mia, noah] = ['lea', 'mia', 'noah'].map((wer) => hier.als(wer)) as [
    ReturnType<typeof hier.als>,
    ReturnType<typeof hier.als>,
    ReturnType<typeof hier.als>,
  ]
  hier.zustand.friends.freundschaften = {
    a: { von: 'lea', an: 'mia', gefragt: 1, seit: 1, eng: [] },
    b: { von: 'lea', an: 'noah', gefragt: 1, seit: 1, eng: ['lea'] },
  }
  const teilen = async (felder?: Record<string, string>, farbe = '#4488aa') =>
    (await lea('POST', '/me/stories', await foto(farbe, felder))).daten
  return { ...hier, lea, mia, noah, teilen }
}

test.each([
  ['#4488aa', 'approved', 1],
  ['#ff0000', 'rejected', 0],
  ['#ffff00', 'review', 0],
])(
  'a story all in %s is answered as %s, and its bytes go to friends only once it is published',
  async (farbe, status, sieht) => {
    const { lea, mia, teilen } = await freundinnen()
    const neu = await teilen({ versand: 's1' }, farbe)
    expect(neu.status).toBe(status)
    expect(await teilen({ versand: 's1' }, farbe)).toEqual(neu)
    expect((await lea('GET', '/me/stories')).daten).toMatchObject([
      { id: neu.id, status, sichtbarkeit: 'freunde' },
    ])
    expect((await mia('GET', '/stories/ring')).daten).toHaveLength(sieht)
    expect((await mia('GET', `/stories/${neu.id}/medien`)).status).toBe(sieht ? 200 : 404)
  },
)

test('a story deleted on one device does not come back with the second try of another', async () => {
  const { lea, mia, teilen } = await freundinnen()
  const { id } = await teilen({ versand: 's1' })
  await lea('DELETE', `/me/stories/${id}`)
  expect((await teilen({ versand: 's1' })).status).toBe('approved')
  expect((await lea('GET', '/me/stories')).daten).toEqual([])
  expect((await mia('GET', '/stories/ring')).daten).toEqual([])
})

test.each<[Publikum, string[]]>([
  ['freunde', ['mia', 'noah']],
  ['enge_freunde', ['noah']],
  ['matches', ['elif']],
  ['interessen', ['mia']],
  ['gruppe:7', ['mia', 'tim']],
  ['erlebnis:tour', ['tim']],
  ['meine_raeume', ['tim']],
  ['raum:gesundheit', ['ruth']],
])('a story for %s is seen by %j alone', async (fuer, wer) => {
  const { als, chat, mitglied, zustand, teilen } = await freundinnen()
  for (const eine of ['lea', 'tim', 'ruth', 'fremd']) mitglied(eine)
  chat(['lea', 'elif'], { art: 'match' })
  chat(['tim', 'lea', 'mia'], { id: 'k_7', art: 'gruppe' })
  zustand.rooms.themen = {
    lea: { wandern: { seit: 1 }, gesundheit: { seit: 1 } },
    tim: { wandern: { seit: 1 } },
    ruth: { gesundheit: { seit: 1 } },
  }
  for (const eine of ['lea', 'mia', 'fremd']) {
    Object.assign(zustand.profile[eine]?.angaben ?? {}, { interests: ['velo', eine] })
  }
  zustand.experiences.erlebnisse.tour = {
    ...{ ...LEER, titel: 'Tour', raum: 'wandern', plaetze: 5, start: 1, ende: 2, gastgeber: 'lea' },
    leute: { tim: { stand: 'dabei', zeigen: true }, mia: { stand: 'angefragt', zeigen: true } },
  }
  expect((await teilen({ sichtbarkeit: fuer })).status).toBe('approved')
  const sehen: string[] = []
  for (const eine of ['mia', 'noah', 'elif', 'tim', 'ruth', 'fremd']) {
    if ((await als(eine)('GET', '/stories/ring')).daten.length) sehen.push(eine)
  }
  expect(sehen).toEqual(wer)
})

test('nobody shows a story to a room, a group or an event where they don’t belong', async () => {
  const { lea, als, chat, teilen } = await freundinnen()
  chat(['mia', 'noah'], { id: 'k_7', art: 'gruppe' })
  for (const sichtbarkeit of ['raum:wandern', 'gruppe:7', 'erlebnis:x', 'alle', '']) {
    expect((await lea('POST', '/me/stories', await foto('#4488aa', { sichtbarkeit }))).status).toBe(400)
  }
  const { id } = await teilen()
  expect((await als('mia')('DELETE', `/me/stories/${id}`)).status).toBe(404)
  expect((await als('mia')('GET', `/me/stories/${id}/zuschauer`)).status).toBe(404)
})

test('who is anonymous in a room is asked first, and stands among the viewers under their alias', async () => {
  const { als, chat, lea, teilen, zustand } = await freundinnen()
  const decknamen = {
    lea: { tier: 'fuchs', nr: 1, an: true },
    tim: { tier: 'dachs', nr: 1, an: true },
  } as const
  chat(['lea', 'tim'], { id: 'w', art: 'thema', raum: 'wandern', decknamen })
  const fuer = { sichtbarkeit: 'raum:wandern' }
  expect((await lea('POST', '/me/stories', await foto('#4488aa', fuer))).status).toBe(409)
  expect((await lea('GET', '/me/stories/gruppen')).daten.anonym).toEqual(['raum:wandern'])
  await teilen({ sichtbarkeit: 'meine_raeume' })
  expect((await als('tim')('GET', '/stories/ring')).daten).toEqual([])

  const { id } = await teilen({ ...fuer, mit_namen: 'true' })
  expect((await als('tim')('GET', '/stories/von/lea')).daten).toMatchObject([{ anonym: true }])
  await als('tim')('POST', `/stories/${id}/gesehen`)
  const [tim] = (await lea('GET', `/me/stories/${id}/zuschauer`)).daten
  expect(tim).toMatchObject({ user_id: '', foto: null })
  expect(tim.name).not.toContain('Tim')
  await lea('POST', '/me/blockieren/tim')
  for (const raeume of [[], ['wandern', 'kochen']]) {
    const themen = Object.fromEntries(raeume.map((raum) => [raum, { seit: 1 }]))
    for (const wer of ['lea', 'tim']) zustand.rooms.themen[wer] = themen
    Object.assign(zustand.chats.chats.w?.decknamen?.tim ?? {}, { an: false })
    expect((await lea('GET', `/me/stories/${id}/zuschauer`)).daten[0].user_id).toBe('')
  }

  // Shared again with others, it asks again.
  chat(['lea'], { id: 'k', art: 'thema', raum: 'kochen', decknamen })
  uhrStellen(48 * 3600_000)
  const nochmal = async (sichtbarkeit: string) =>
    (await lea('POST', `/me/stories/${id}/wieder-teilen`, { sichtbarkeit })).status
  expect([await nochmal('raum:kochen'), await nochmal('')]).toEqual([409, 200])
})

test('whoever takes part in an event without their name keeps it from all but the host', async () => {
  const { als, mitglied, teilen, zustand } = await freundinnen()
  mitglied('tim')
  zustand.experiences.erlebnisse.tour = {
    ...{ ...LEER, titel: 'Tour', raum: 'wandern', plaetze: 5, start: 1, ende: 2, gastgeber: 'tim' },
    leute: { lea: { stand: 'dabei', zeigen: true }, mia: { stand: 'dabei', zeigen: false } },
  }
  const fuer = { sichtbarkeit: 'erlebnis:tour' }
  const { id } = await teilen(fuer)
  const seine = (await als('tim')('POST', '/me/stories', await foto('#4488aa', fuer))).daten.id
  for (const eine of [id, seine]) await als('mia')('POST', `/stories/${eine}/gesehen`)
  await als('tim')('POST', `/stories/${id}/gesehen`)
  const namen = async (wer: string, eine: string) =>
    (await als(wer)('GET', `/me/stories/${eine}/zuschauer`)).daten
      .map(({ user_id }: { user_id: string }) => user_id)
      .sort()
  expect([await namen('lea', id), await namen('tim', seine)]).toEqual([['', 'tim'], ['mia']])

  // Mia's own would show her name there: she is asked first.
  await als('mia')('GET', '/me/erlebnisse/tour')
  expect((await als('mia')('GET', '/me/stories/gruppen')).daten.anonym).toEqual(['erlebnis:tour'])
  const zeigen = async (mehr = {}) =>
    als('mia')('POST', '/me/stories', await foto('#4488aa', { ...fuer, ...mehr }))
  expect((await zeigen()).status).toBe(409)
  expect((await zeigen({ mit_namen: 'true' })).status).toBe(200)
  expect((await als('lea')('GET', '/stories/von/mia')).daten).toHaveLength(1)
})

test('an outing on a story gives nobody away who takes part in it without their name', async () => {
  const { als, chat, lea, mia, teilen, zustand } = await freundinnen()
  const decknamen = { lea: { tier: 'fuchs', nr: 1, an: true } } as const
  chat(['lea', 'tim'], { id: 'w', art: 'thema', raum: 'wandern', decknamen })
  const dabei = { stand: 'dabei', zeigen: false } as const
  zustand.experiences.erlebnisse.tour = {
    ...{ ...LEER, titel: 'Tour', raum: 'wandern', plaetze: 5, start: 1, ende: 2, gastgeber: 'tim' },
    leute: { lea: { ...dabei }, mia: { ...dabei } },
  }
  const sticker = [{ art: 'komm_mit', x: 0.5, y: 0.5, erlebnis_id: 'tour' }]
  const overlay = JSON.stringify({ sticker })
  expect((await lea('POST', '/me/stories', await foto('#4488aa', { overlay }))).status).toBe(409)
  const gezeigt = async () => (await mia('GET', '/stories/von/lea')).daten.at(-1)?.overlay.sticker

  await teilen({ overlay, mit_namen: 'true' })
  expect(await gezeigt()).toEqual(sticker)
  // That is no yes to the rooms where she is anonymous as well.
  await teilen({ overlay, mit_namen: 'true', sichtbarkeit: 'meine_raeume' })
  expect((await als('tim')('GET', '/stories/von/lea')).daten).toEqual([])

  // Whoever hides their name later takes it off what runs already.
  const { leute } = zustand.experiences.erlebnisse.tour
  leute.lea = { ...dabei, zeigen: true }
  await teilen({ overlay })
  expect(await gezeigt()).toEqual(sticker)
  leute.lea = dabei
  expect(await gezeigt()).toEqual([])
})

test('looks, reactions and votes are counted for the author, until one of the two blocks the other', async () => {
  const { lea, mia, noah, teilen } = await freundinnen()
  const umfrage = { frage: 'Berg?', optionen: ['Ja', 'Nein'] }
  const overlay = JSON.stringify({
    sticker: [{ art: 'umfrage', x: 0.5, y: 0.5, umfrage }],
    beschriftung: 'Hoi',
  })
  const { id } = await teilen({ overlay })
  for (const [wer, option] of [
    [mia, 1],
    [noah, 0],
  ] as const) {
    await wer('POST', `/stories/${id}/gesehen`)
    await wer('POST', `/stories/${id}/reaktion`, { emoji: '❤️' })
    await wer('POST', `/stories/${id}/umfrage`, { option })
  }
  expect((await mia('POST', `/stories/${id}/umfrage`, { option: 2 })).status).toBe(400)
  expect((await mia('GET', '/stories/von/lea')).daten).toMatchObject([
    { gesehen: true, meine_reaktion: '❤️', meine_stimme: 1, overlay: { beschriftung: 'Hoi' } },
  ])
  const stand = async () => (await lea('GET', '/me/stories')).daten[0]
  expect(await stand()).toMatchObject({ zuschauer: 2, reaktionen: [{ n: 2 }], umfrage: { stimmen: [1, 1] } })
  await noah('POST', '/me/blockieren/lea')
  expect(await stand()).toMatchObject({ zuschauer: 1, reaktionen: [{ n: 1 }], umfrage: { stimmen: [0, 1] } })
})

test('whoever reacts is seen by the author, though neither tells what they read; whoever just looks is not', async () => {
  const { lea, mia, noah, teilen, zustand } = await freundinnen()
  const { id } = await teilen()
  const leute = async () => (await lea('GET', `/me/stories/${id}/zuschauer`)).daten
  await noah('POST', `/stories/${id}/gesehen`)
  // That she looks got lost on the way.
  await mia('POST', `/stories/${id}/reaktion`, { emoji: '😍' })
  expect(await leute()).toHaveLength(2)
  for (const wer of ['lea', 'mia'])
    Object.assign(zustand.profile[wer]?.angaben ?? {}, { read_receipts: false })
  expect(await leute()).toMatchObject([{ user_id: 'mia', reaktion: '😍' }])
  await mia('POST', `/stories/${id}/reaktion`, { emoji: '' })
  expect(await leute()).toEqual([])
})

test('what a card covers is gone from the stored picture, and all beside it is there', async () => {
  const { lea, lager, zustand } = await freundinnen()
  const streifen = Array.from({ length: 90 }, (_, i) => `<rect x="${i * 4}" width="2" height="640"/>`).join(
    '',
  )
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="360" height="640"><rect width="360" height="640" fill="#fff"/>${streifen}</svg>`
  const form = new FormData()
  form.append(
    'datei',
    new Blob([new Uint8Array(await sharp(Buffer.from(svg)).png().toBuffer())]),
    'story.jpg',
  )
  form.append('sichtbarkeit', 'freunde')
  form.append('overlay', JSON.stringify({ sticker: [{ art: 'frage', x: 0.5, y: 0.5, frage: 'Wer?' }] }))
  const { id } = (await lea('POST', '/me/stories', form)).daten
  const bild = lager.dateien.lesen(zustand.stories.stories[id]?.dateien.ganz ?? '') ?? Buffer.alloc(0)
  const spanne = async (left: number, top: number) => {
    const stueck = await sharp(bild).extract({ left, top, width: 12, height: 12 }).png().toBuffer()
    const [grau] = (await sharp(stueck).greyscale().stats()).channels
    return (grau?.max ?? 0) - (grau?.min ?? 0)
  }
  expect(await spanne(174, 330)).toBeLessThan(60)
  for (const [x, y] of [
    [80, 330],
    [174, 420],
  ] as const)
    expect(await spanne(x, y)).toBeGreaterThan(180)
})

test('after a day a story is over for all; in the album its picture stays for those whom it was for', async () => {
  const { als, lea, mia, teilen } = await freundinnen()
  const [kurz, lange] = [await teilen(), await teilen()]
  await lea('PUT', `/me/stories/${lange.id}/album`, { im_album: true })
  const { url } = (await mia('GET', `/stories/${kurz.id}/link`)).daten
  expect((await mia('GET', url)).status).toBe(200)
  uhrStellen(24 * 3600_000 + 1000)
  for (const weg of ['/stories/ring', '/stories/von/lea']) expect((await mia('GET', weg)).daten).toEqual([])
  expect((await lea('GET', '/me/stories')).daten).toEqual([])
  const bild = async (id: string) => (await mia('GET', `/stories/${id}/medien`)).status
  expect([await bild(kurz.id), await bild(lange.id), (await mia('GET', url)).status]).toEqual([404, 200, 404])
  expect((await mia('POST', `/stories/${lange.id}/reaktion`, { emoji: '👍' })).status).toBe(404)

  const album = async (wer: typeof mia) => (await wer('GET', '/stories/album/lea')).daten
  expect(await album(mia)).toMatchObject([{ id: lange.id }])
  expect((await mia('POST', `/stories/${lange.id}/melden`, { grund: 'anderes' })).status).toBe(200)
  expect(await album(als('tim'))).toEqual([])
})

test('whom a member has muted glows no more, and can still be looked at', async () => {
  const { mia, teilen } = await freundinnen()
  await teilen()
  expect((await mia('PUT', '/me/status/stumm/lea', { stumm: true })).daten).toEqual({ stumm: true })
  expect((await mia('GET', '/stories/ring')).daten).toMatchObject([{ ungesehen: 0, anzahl: 1, stumm: true }])
  expect((await mia('GET', '/stories/von/lea')).daten).toHaveLength(1)
  await mia('PUT', '/me/status/stumm/lea', { stumm: false })
  expect((await mia('GET', '/stories/ring')).daten).toMatchObject([{ ungesehen: 1 }])
})

test('an answer lands in the chat, from a stranger as a request', async () => {
  const { als, mia, teilen, zustand, mitglied } = await freundinnen()
  for (const wer of ['lea', 'tim']) {
    mitglied(wer)
    zustand.rooms.themen[wer] = { wandern: { seit: 1 } }
  }
  const [freunde, raum] = [await teilen(), await teilen({ sichtbarkeit: 'meine_raeume' })]
  const antworten = (wer: typeof mia, id: string) =>
    wer('POST', `/stories/${id}/antwort`, { text: 'Schön!', versand: id })
  expect((await antworten(mia, freunde.id)).daten.weg).toBe('chat')
  // The reply to the first try gets lost.
  for (const _ of [1, 2]) expect((await antworten(als('tim'), raum.id)).daten.weg).toBe('anfrage')
  expect(Object.values(zustand.chats.anfragen)).toMatchObject([
    { von: 'tim', an: 'lea', text: '↩ Story\nSchön!' },
  ])
  expect(Object.values(zustand.chats.chats)[0]?.nachrichten[0]?.text).toBe('↩ Story\nSchön!')
})

test('the demo stories can all be looked at, and their music plays', async () => {
  const { als } = probe({ demo: true })
  const lea = als('lea')
  const ring = (await lea('GET', '/stories/ring')).daten
  expect(ring.map(({ user_id }: { user_id: string }) => user_id).sort()).toEqual(
    ['elif', 'luca', 'mia', 'noah', 'ruth', 'tim'].sort(),
  )
  const [film] = (await lea('GET', '/stories/von/noah')).daten
  const { url } = (await lea('GET', `/stories/${film.id}/link`)).daten
  for (const [weg, typ] of [
    [url, 'video/mp4'],
    [`/stories/${film.id}/medien?vorschau=1`, 'image/jpeg'],
    ['/static/audio/soundtracks/gipfelsturm.mp3', 'audio/mpeg'],
  ]) {
    const antwort = await lea('GET', weg)
    expect([antwort.status, antwort.koepfe.get('Content-Type')]).toEqual([200, typ])
    expect(Number(antwort.koepfe.get('Content-Length'))).toBeGreaterThan(10_000)
  }
})
