import type { Kurzvideo } from '../../../src/discover/videos/typen'
import { probe } from '../../probe'
import { ankreuzen } from '../../rooms/angekreuzt'
import { jetzt } from '../../uhr'
import type { GespeichertesVideo } from './typen'

const STUNDE = 3600_000
const ERWACHSEN = { geburtsdatum: '1990-05-17' }

/** Members who may see the feed, and videos that need no upload. */
function kino(...leute: string[]) {
  const hier = probe()
  for (const wer of leute) hier.mitglied(wer, ERWACHSEN)
  const zeigen = (id: string, mit: Partial<GespeichertesVideo> = {}) => {
    hier.zustand.kurzvideos.videos[id] = {
      ...{ von: 'mia', at: jetzt() - STUNDE, text: id, oeffentlich: true, stand: 'approved' },
      dateien: { ganz: `${id}_film`, still: `${id}_bild` },
      ...{ herzen: {}, ausgeblendet: {}, kommentare: [] },
      ...mit,
    }
    hier.lager.dateien.schreiben(`${id}_film`, Buffer.from('film'))
  }
  const video = (id: string) => hier.zustand.kurzvideos.videos[id]
  return { ...hier, zeigen, video }
}

const ids = (videos: Kurzvideo[]) => videos.map(({ id }) => id)

test.each<[string, object, string | undefined]>([
  ['an adult with a selfie', {}, undefined],
  ['somebody without a selfie', { konto: { selfie_verifiziert: false } }, 'selfie'],
  ['a minor', { geburtsdatum: `${new Date(jetzt()).getFullYear() - 17}-01-01` }, 'alter'],
  ['somebody whose birth date is not confirmed', { konto: { geburt_offen: true } }, 'alter'],
])('%s sees, posts and comments only as they may', async (_, angaben, grund) => {
  const { als, mitglied, zeigen, video } = kino('mia')
  zeigen('a')
  mitglied('lea', { ...ERWACHSEN, ...angaben })
  const lea = als('lea')
  expect((await lea('GET', '/me/kurzvideos/zugang')).daten).toEqual({
    sehen: !grund,
    ...(grund && { grund }),
  })
  const erlaubt = grund ? 403 : 200
  for (const [method, weg, body] of [
    ['GET', '/kurzvideos/feed?ab=0'],
    ['GET', '/kurzvideos/a'],
    ['GET', '/kurzvideos/a/link'],
    ['GET', '/kurzvideos/von/mia'],
    ['POST', '/kurzvideos/a/kommentare', { text: 'Schön!' }],
    ['POST', '/kurzvideos/a/herz', { an: true }],
  ] as const) {
    expect([weg, (await lea(method, weg, body)).status]).toEqual([weg, erlaubt])
  }
  if (grund) expect((await lea('POST', '/me/kurzvideos', new FormData())).status).toBe(403)
  expect(video('a')?.kommentare).toHaveLength(grund ? 0 : 1)
})

test('without a profile a video is for its author alone, and says so', async () => {
  const { als, mitglied, zeigen } = kino()
  mitglied('mia', { ...ERWACHSEN, konto: { nur_chat: true } })
  zeigen('a')
  const mia = als('mia')
  expect((await mia('PUT', '/me/kurzvideos/a/oeffentlich', { oeffentlich: true })).status).toBe(403)
  expect((await mia('GET', '/me/kurzvideos')).daten).toMatchObject([{ id: 'a', oeffentlich: false }])
})

test('the feed repeats and leaves out nothing while videos come and go', async () => {
  const { als, zeigen, zustand } = kino('lea', 'mia')
  for (let i = 0; i < 25; i++) zeigen(`v${i}`, { at: jetzt() - i * 7 * STUNDE })
  const gesehen: string[] = []
  let ab: string | null = '0'
  for (let seite = 0; ab !== null; seite++) {
    const { daten } = await als('lea')('GET', `/kurzvideos/feed?ab=${ab}`)
    gesehen.push(...ids(daten.videos))
    ab = daten.weiter
    zeigen(`neu${seite}`, { at: jetzt() })
    delete zustand.kurzvideos.videos[gesehen[0] ?? '']
  }
  expect(new Set(gesehen).size).toBe(gesehen.length)
  expect(gesehen.filter((id) => id.startsWith('v'))).toHaveLength(25)
})

test('what is near and what comes from own rooms goes before the same from elsewhere, and says why', async () => {
  const { als, zeigen, zustand } = kino('lea', 'mia')
  for (const wer of ['lea', 'mia']) ankreuzen(zustand, wer, 'wandern')
  Object.assign(zustand.profile.lea?.angaben ?? {}, { region: 'Bern' })
  const at = jetzt() - STUNDE
  zeigen('fern', { at, wo: { lat: 46.2, lon: 6.1 } })
  zeigen('nah', { at: at - 20 * STUNDE, wo: { lat: 46.9, lon: 7.4 }, raum: 'wandern' })
  zeigen('alt', { at: at - 300 * STUNDE })
  const { videos } = (await als('lea')('GET', '/kurzvideos/feed?ab=0')).daten
  expect(videos.map(({ id, gruende, raum }: Kurzvideo) => [id, gruende, raum])).toEqual([
    ['nah', ['raum', 'naehe', 'neu'], 'wandern'],
    ['fern', ['neu'], undefined],
    ['alt', [], undefined],
  ])
  // Whoever has left a topic is not found by it any more.
  delete zustand.rooms.themen.mia?.wandern
  expect((await als('lea')('GET', '/kurzvideos/nah')).daten).toMatchObject({ gruende: ['naehe', 'neu'] })
})

test.each<[string, Partial<GespeichertesVideo> | object]>([
  ['private', { oeffentlich: false }],
  ['refused', { stand: 'rejected' }],
  ['held by the review', { stand: undefined }],
])('a %s video is there for its author alone', async (_, mit) => {
  const { als, zeigen } = kino('lea', 'mia')
  zeigen('a', mit)
  expect((await als('lea')('GET', '/kurzvideos/feed')).daten.videos).toEqual([])
  for (const weg of ['', '/link', '/vorschau', '/kommentare'])
    expect((await als('lea')('GET', `/kurzvideos/a${weg}`)).status).toBe(404)
  expect(ids((await als('mia')('GET', '/me/kurzvideos')).daten)).toEqual(['a'])
  expect((await als('mia')('GET', '/kurzvideos/a/link')).status).toBe(200)
})

test('whoever has gone into hiding is named by none of their videos', async () => {
  const { als, mitglied, zeigen } = kino('lea', 'mia')
  zeigen('a')
  mitglied('mia').konto.sichtbarkeit = 'verborgen'
  for (const weg of ['/kurzvideos/a', '/kurzvideos/von/mia'])
    expect((await als('lea')('GET', weg)).status).toBe(404)
})

test('a block closes the address of a film, and takes each other’s comments away', async () => {
  const { als, zeigen } = kino('lea', 'mia', 'noah')
  zeigen('a')
  const [lea, mia, noah] = [als('lea'), als('mia'), als('noah')]
  await lea('POST', '/kurzvideos/a/kommentare', { text: 'Wo ist das?' })
  const { url } = (await lea('GET', '/kurzvideos/a/link')).daten
  expect((await als()('GET', url)).status).toBe(200)
  await lea('POST', '/me/blockieren/mia')
  expect((await als()('GET', url)).status).toBe(404)
  expect((await mia('GET', '/kurzvideos/a/kommentare')).daten.kommentare).toEqual([])
  expect((await noah('GET', '/kurzvideos/a')).daten.kommentare).toBe(1)
})

test('a comment goes by its writer or by the film’s author alone', async () => {
  const { als, zeigen } = kino('lea', 'mia', 'noah')
  zeigen('a')
  const [lea, mia, noah] = [als('lea'), als('mia'), als('noah')]
  for (const text of ['eins', 'zwei']) await lea('POST', '/kurzvideos/a/kommentare', { text })
  expect((await lea('POST', '/kurzvideos/a/kommentare', { text: '  ' })).status).toBe(400)
  const liste = async (wer: typeof lea) => (await wer('GET', '/kurzvideos/a/kommentare')).daten.kommentare
  expect((await liste(noah)).map(({ loeschbar }: { loeschbar: boolean }) => loeschbar)).toEqual([
    false,
    false,
  ])
  const [eins, zwei] = await liste(lea)
  expect((await noah('DELETE', `/kurzvideos/kommentare/${eins.id}`)).status).toBe(404)
  expect((await lea('DELETE', `/kurzvideos/kommentare/${eins.id}`)).status).toBe(200)
  expect((await mia('DELETE', `/kurzvideos/kommentare/${zwei.id}`)).status).toBe(200)
  expect(await liste(noah)).toEqual([])
})

test('what a member has reported or does not care for stays away', async () => {
  const { als, zeigen, zustand } = kino('lea', 'mia')
  for (const id of ['a', 'b', 'c']) zeigen(id)
  const lea = als('lea')
  await lea('POST', '/kurzvideos/a/ausblenden')
  expect((await lea('POST', '/kurzvideos/b/melden', { grund: 'fake', text: '' })).status).toBe(200)
  expect(Object.values(zustand.chats.meldungen)).toMatchObject([
    { ueber: 'mia', belege: [{ worte: 'Video · b' }] },
  ])
  expect(ids((await lea('GET', '/kurzvideos/feed')).daten.videos)).toEqual(['c'])
  expect(ids((await lea('GET', '/kurzvideos/von/mia')).daten.videos)).toEqual(['c'])
})
