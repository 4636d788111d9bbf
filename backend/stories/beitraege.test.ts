import sharp from 'sharp'
import type { Beitraege, Statusperson, StatusUebersicht } from '../../src/stories/typen'
import { vereinen } from '../auth/konto/vereinen'
import { TAG } from '../bremsen'
import { LEER } from '../experiences/leer'
import { probe } from '../probe'
import { meineDaten } from '../profile/ausfuhr/meineDaten'
import { uhrStellen } from '../uhr'
import type { Ausschluss } from './typen'

afterEach(() => uhrStellen(0))

/** Lea is a friend of Mia and Noah; Tim knows her from a topic alone. */
function bekannte() {
  const hier = probe()
  const { als, mitglied, zustand } = hier
  const rufe = { lea: als('lea'), mia: als('mia'), noah: als('noah'), tim: als('tim') }
  for (const wer of Object.keys(rufe)) mitglied(wer)
  zustand.friends.freundschaften = {
    a: { von: 'lea', an: 'mia', gefragt: 1, seit: 1, eng: ['lea'] },
    b: { von: 'lea', an: 'noah', gefragt: 1, seit: 1, eng: ['lea'] },
  }
  for (const wer of Object.keys(rufe)) zustand.rooms.themen[wer] = { wandern: { seit: 1 } }
  const schreiben = (text: string, sichtbarkeit = 'freunde') =>
    rufe.lea('POST', '/me/stories/text', { text, hintergrund: '#7c3aed', schrift: 'klar', sichtbarkeit })
  const feed = async (wer: keyof typeof rufe): Promise<Required<StatusUebersicht>> =>
    (await rufe[wer]('GET', '/me/aktuelles')).daten
  const beitraege = async (): Promise<Required<Beitraege>> => (await rufe.lea('GET', '/me/beitraege')).daten
  return { ...hier, ...rufe, schreiben, feed, beitraege }
}

async function bild(felder: Record<string, string>) {
  const farbe = sharp({ create: { width: 90, height: 160, channels: 3, background: '#4488aa' } })
  const form = new FormData()
  form.append('datei', new Blob([new Uint8Array(await farbe.png().toBuffer())]), 'story.jpg')
  for (const [name, wert] of Object.entries(felder)) form.append(name, wert)
  return form
}

const wer = (leute: Statusperson[]) => leute.map(({ user_id }) => user_id)

test('a text is new to friends until they have seen it, for the feed and the badge alike', async () => {
  const { schreiben, feed, mia, lea } = bekannte()
  const { id } = (await schreiben('  Am See ')).daten
  const neue = async () => (await mia('GET', '/me/posteingang/zahl')).daten.status_neu
  expect(await feed('mia')).toMatchObject({
    neu: [{ user_id: 'lea', anzahl: 1, ungesehen: 1, vorschau: { art: 'text', text: 'Am See' } }],
    ich: { anzahl: 0 },
  })
  expect(await neue()).toBe(1)
  await mia('POST', `/stories/${id}/gesehen`)
  expect(await feed('mia')).toMatchObject({ neu: [], angesehen: [{ user_id: 'lea', ungesehen: 0 }] })
  expect(await neue()).toBe(0)

  await mia('PUT', '/me/status/stumm/lea', { stumm: true })
  await schreiben('Noch da')
  const still = await feed('mia')
  expect([still.neu, still.angesehen, wer(still.stumm), wer(still.freunde)]).toEqual([
    [],
    [],
    ['lea'],
    ['lea'],
  ])
  expect(await neue()).toBe(0)
  expect((await feed('lea')).ich).toMatchObject({ anzahl: 2, vorschau: { text: 'Noch da' } })
  expect((await lea('POST', '/me/stories/text', { text: ' ', hintergrund: '#7c3aed' })).status).toBe(400)
})

test.each([
  ['ausser', { ausser: ['mia'], nur: [] }, 'freunde', ['noah']],
  ['ausser', { ausser: ['mia'], nur: [] }, 'raum:wandern', ['noah', 'tim']],
  ['nur', { ausser: ['noah'], nur: ['noah'] }, 'freunde', ['noah']],
  ['nur', { ausser: [], nur: ['noah'] }, 'enge_freunde', ['noah']],
  ['nur', { ausser: [], nur: ['noah'] }, 'raum:wandern', ['noah', 'tim']],
  ['kontakte', { ausser: ['mia'], nur: ['noah'] }, 'freunde', ['mia', 'noah']],
])('with "%s" and %j a story for %s that runs is seen by %j', async (modus, listen, fuer, sehen) => {
  const { lea, als, schreiben } = bekannte()
  const { id } = (await schreiben('Hoi', fuer)).daten
  expect((await lea('PUT', '/me/status/privat', { modus, ...listen })).status).toBe(200)
  const gesehen: string[] = []
  for (const einer of ['mia', 'noah', 'tim']) {
    const [liste, tat] = [
      (await als(einer)('GET', '/stories/von/lea')).daten,
      await als(einer)('POST', `/stories/${id}/gesehen`),
    ]
    expect(tat.status).toBe(liste.length ? 200 : 404)
    if (liste.length) gesehen.push(einer)
  }
  expect(gesehen).toEqual(sehen)
})

type Wahl = Pick<Ausschluss, 'modus'> & { ausser?: string[]; nur?: string[] }

test.each<[Wahl, Wahl, string[], string[]]>([
  [{ modus: 'kontakte' }, { modus: 'ausser', ausser: ['mia'] }, ['noah'], ['noah', 'tim']],
  [{ modus: 'ausser', ausser: ['noah'] }, { modus: 'ausser', ausser: ['mia'] }, [], ['tim']],
  [{ modus: 'ausser', ausser: ['mia'] }, { modus: 'nur', nur: ['mia', 'noah'] }, ['noah'], ['noah', 'tim']],
  [{ modus: 'nur', nur: ['mia'] }, { modus: 'nur', nur: ['mia', 'noah'] }, ['mia'], ['mia', 'tim']],
])(
  '%j and %j become one account, whose stories nobody sees whom either kept out',
  async (eine, andere, freunde, raum) => {
    for (const [erste, zweite] of [
      [eine, andere],
      [andere, eine],
    ] as const) {
      const { als, lager, mitglied, schreiben, zustand } = bekannte()
      const menge = (leute: string[] = []) => Object.fromEntries(leute.map((wer) => [wer, true as const]))
      for (const [wer, wie] of Object.entries({ lea: erste, zweit: zweite })) {
        const { modus, ausser, nur } = wie
        zustand.stories.ausschluss[wer] = { modus, ausser: menge(ausser), nur: menge(nur) }
      }
      vereinen(lager, mitglied('lea'), mitglied('zweit'))
      for (const [fuer, sehen] of [
        ['freunde', freunde],
        ['raum:wandern', raum],
      ] as const) {
        const { id } = (await schreiben('Hoi', fuer)).daten
        const status = async (wer: string) => (await als(wer)('POST', `/stories/${id}/gesehen`)).status
        const gesehen = ['mia', 'noah', 'tim'].map(async (wer) => ((await status(wer)) === 200 ? [wer] : []))
        expect((await Promise.all(gesehen)).flat()).toEqual(sehen)
      }
    }
  },
)

test('both lists stay whichever counts, also whoever is no friend any more; nobody else gets on them', async () => {
  const { lea, zustand } = bekannte()
  await lea('PUT', '/me/status/privat', { modus: 'ausser', ausser: ['mia', 'tim', 'lea'], nur: [] })
  delete zustand.friends.freundschaften.a
  await lea('PUT', '/me/status/privat', { modus: 'nur', ausser: ['mia'], nur: ['noah'] })
  expect((await lea('GET', '/me/status/privat')).daten).toEqual({
    modus: 'nur',
    ausser: [{ user_id: 'mia' }],
    nur: [{ user_id: 'noah' }],
  })
  expect((await lea('PUT', '/me/status/privat', { modus: 'alle', ausser: [], nur: [] })).status).toBe(400)
})

test('a story goes from running to the archive, is shared again once, and keeps its place there', async () => {
  const { schreiben, beitraege, lea, feed } = bekannte()
  const { id } = (await schreiben('Gipfel')).daten
  expect(await beitraege()).toMatchObject({ aktiv: [{ id, sichtbarkeit: 'freunde' }], archiv: [] })
  uhrStellen(2 * TAG)
  expect(await beitraege()).toMatchObject({
    aktiv: [],
    archiv: [{ id, overlay: { textstatus: { text: 'Gipfel' } } }],
  })
  for (const _ of [1, 2]) await lea('POST', `/me/stories/${id}/wieder-teilen`, { sichtbarkeit: '' })
  const { aktiv, archiv } = await beitraege()
  expect([aktiv.length, archiv.map((eine) => eine.id)]).toEqual([1, [id]])
  expect(wer((await feed('mia')).neu)).toEqual(['lea'])

  await lea('PUT', `/me/stories/${id}/album`, { im_album: true })
  uhrStellen(400 * TAG)
  await lea('GET', '/me')
  expect(await beitraege()).toMatchObject({ aktiv: [], archiv: [{ id }], album: [{ id }] })
  await lea('PUT', `/me/stories/${id}/album`, { im_album: false })
  uhrStellen(401 * TAG)
  await lea('GET', '/me')
  expect(await beitraege()).toMatchObject({ archiv: [{ id }], album: [] })
})

test('an experience of the last week is looked back on, with what the member has shown of it', async () => {
  const { lea, zustand, beitraege, mitglied } = bekannte()
  mitglied('tim')
  const start = Date.now() - 2 * TAG
  zustand.experiences.erlebnisse.tour = {
    ...{ ...LEER, titel: 'Tour', raum: 'wandern', plaetze: 5, start, ende: start + 1, gastgeber: 'tim' },
    leute: { lea: { stand: 'dabei', zeigen: true } },
  }
  expect((await beitraege()).rueckblick).toEqual([])
  const { id } = (await lea('POST', '/me/stories', await bild({ sichtbarkeit: 'erlebnis:tour' }))).daten
  const tour = { erlebnis_id: 'tour', titel: 'Tour', anzahl: 1, fotos: [], stories: [id] }
  expect((await beitraege()).rueckblick).toMatchObject([tour])
  await lea('PUT', `/me/stories/${id}/privat`, { privat: true })
  expect((await beitraege()).rueckblick).toEqual([])
  await lea('PUT', `/me/stories/${id}/privat`, { privat: false })
  uhrStellen(6 * TAG)
  expect((await beitraege()).rueckblick).toEqual([])
})

test('what is private lies encrypted, opens for its author alone, and comes back as it was', async () => {
  const { lea, mia, lager, zustand, feed, beitraege } = bekannte()
  const form = await bild({
    sichtbarkeit: 'freunde',
    overlay: JSON.stringify({ beschriftung: 'Heidelbeere' }),
  })
  const { id } = (await lea('POST', '/me/stories', form)).daten
  const datei = () => lager.dateien.lesen(zustand.stories.stories[id]?.dateien.ganz ?? '') ?? Buffer.alloc(0)
  const vorher = datei()
  const alteNamen = Object.values(zustand.stories.stories[id]?.dateien ?? {})
  const { url } = (await mia('GET', `/stories/${id}/link`)).daten
  await lea('PUT', `/me/stories/${id}/album`, { im_album: true })

  for (const _ of [1, 2])
    expect((await lea('PUT', `/me/stories/${id}/privat`, { privat: true })).status).toBe(200)
  expect(alteNamen.map((name) => lager.dateien.lesen(name))).toEqual(alteNamen.map(() => undefined))
  expect(datei().subarray(0, 3).toString('hex')).not.toBe('ffd8ff')
  expect(JSON.stringify(zustand.stories.stories[id])).not.toContain('Heidelbeere')
  expect(await beitraege()).toMatchObject({ aktiv: [], archiv: [], album: [], privat: [{ id }] })
  expect((await feed('lea')).ich.anzahl).toBe(0)
  expect(wer((await feed('mia')).freunde)).toEqual([])
  expect((await lea('PUT', `/me/stories/${id}/album`, { im_album: true })).status).toBe(409)
  uhrStellen(2 * TAG)
  expect((await lea('POST', `/me/stories/${id}/wieder-teilen`, {})).status).toBe(409)
  uhrStellen(0)
  for (const weg of [`/stories/${id}/medien`, url]) expect((await mia('GET', weg)).status).toBe(404)
  const gezeigt = await lea('GET', `/stories/${id}/medien`)
  expect(gezeigt.koepfe.get('Content-Length')).toBe(String(vorher.length))
  expect(gezeigt.koepfe.get('Cache-Control')).toContain('no-store')

  const ausgefuehrt = new Map<string, Buffer>()
  for await (const [name, inhalt] of meineDaten(lager, 'lea')) ausgefuehrt.set(name, Buffer.from(inhalt))
  expect(ausgefuehrt.get('stories.stories.json')?.toString()).toContain('Heidelbeere')
  expect([...ausgefuehrt.values()].some((inhalt) => inhalt.equals(vorher))).toBe(true)

  uhrStellen(400 * TAG)
  await lea('PUT', `/me/stories/${id}/privat`, { privat: false })
  uhrStellen(401 * TAG)
  await lea('GET', '/me')
  expect(datei().equals(vorher)).toBe(true)
  expect(zustand.stories.stories[id]).toMatchObject({
    overlay: { beschriftung: 'Heidelbeere' },
    album: false,
  })
})
