import { HonoRequest } from 'hono/request'
import { app } from './app/app'
import { anmelden } from './auth/sitzungen'
import { schreiben } from './chats/nachricht'
import { LEER } from './experiences/leer'
import { finden } from './finden'
import { neueId } from './kennung'
import { probe } from './probe'
import { ankreuzen } from './rooms/angekreuzt'
import { jetzt } from './uhr'
import type { Zustand } from './zustand'

// What stands in a field here may be of another kind than the route asks for: it then counts as missing.
jest.mock('./lesen', () => {
  const lesen = jest.requireActual('./lesen')
  const sonst = (wie: (wert: unknown) => unknown) => (wert: unknown) => {
    try {
      return wie(wert)
    } catch {
      return wie(undefined)
    }
  }
  return { ...lesen, text: sonst(lesen.text), zahl: sonst(lesen.zahl), wahr: sonst(lesen.wahr) }
})

// Drawing them takes most of the time.
jest.mock('qrcode', () => ({ toDataURL: async () => '', toString: async () => '' }))

/** In nobody's records but Lea's, or in what tells of her. Her files begin with "leas_". */
const IHRES = {
  name: 'Zwiebelfisch',
  bio: 'Murmeltier',
  town: 'Kornblumen',
  words: 'Quittenmus',
  'words in a group': 'Rhabarber',
  poll: 'Eierschwamm',
  place: '47.31337',
  'a planned call': 'Stachelbeere',
  story: 'Heidelbeere',
  'a short video': 'Preiselbeere',
  'a plan of a room': 'Holunder',
  'a poll of a room': 'Sanddorn',
  'an event': 'Brombeere',
  'a ride': 'Wacholder',
}

/** What she plans in a room with Noah and Mia, and to what she comes along: he is part of all of it. */
function unternehmungen(zustand: Zustand) {
  const [vorhin, bald] = [jetzt() - 60_000, jetzt() + 3_600_000]
  for (const wer of ['lea', 'noah', 'mia']) ankreuzen(zustand, wer, 'wandern')
  zustand.planen.anlaesse.ausflug = {
    ...{ chat: 'k_88', von: 'lea', titel: IHRES['a plan of a room'], text: '', seit: vorhin, frist: bald },
    ...{ mindestens: 0, plaetze: 5, termine: [bald, bald + 1], orte: [{ name: 'See' }], stimmen: {} },
  }
  const frage = { frage: IHRES['a poll of a room'], antworten: ['Ja', 'Nein'], endet: bald, stimmen: {} }
  zustand.planen.umfragen.wohin = { ...frage, chat: 'k_88', von: 'lea' }

  const dabei = { stand: 'dabei', zeigen: true } as const
  const eines = { ...structuredClone(LEER), raum: 'wandern', plaetze: 9, seit: vorhin }
  zustand.experiences.erlebnisse = {
    fest: {
      ...{ ...eines, titel: IHRES['an event'], gastgeber: 'lea', start: vorhin - 2, ende: vorhin },
      leute: { noah: { ...dabei }, mia: { ...dabei } },
    },
    fahrt: {
      ...{ ...eines, titel: 'Auf den Berg', gastgeber: 'mia', start: vorhin, ende: bald },
      leute: { noah: { ...dabei }, lea: { ...dabei } },
      mitfahrten: { lea: { art: 'biete', abfahrt: IHRES['a ride'], plaetze: 2 } },
    },
  }
  const foto = { von: 'lea', at: vorhin, dateien: { ganz: 'leas_foto' }, stand: 'approved' } as const
  zustand.album.fotos.gipfel = { ...foto, erlebnis: 'fahrt', verborgen: {} }
}

/**
 * Lea and Noah are a couple and write to each other, also in a group with Mia, who has told him of Lea. She calls him
 * right now, and will again.
 */
async function bekannte() {
  const { zustand, lager, mitglied, chat, als } = probe()
  const leute = { lea: `Lea ${IHRES.name}`, noah: 'Noah', mia: 'Mia' }
  for (const [id, display_name] of Object.entries(leute)) {
    const konto = { display_name, sichtbarkeit: 'oeffentlich', country: 'CH' } as const
    mitglied(id, { konto, benutzername: `${id}_in_wil`, findbar: true, geburtsdatum: '1990-05-17' })
    zustand.profile[id]?.fotos.push({ id: `${id}s_foto`, datei: `${id}s_foto`, status: 'approved' })
  }
  Object.assign(zustand.profile.lea?.angaben ?? {}, { bio: IHRES.bio, region: IHRES.town })
  const [lea, noah] = [als('lea'), als('noah')]
  await noah('POST', '/me/freundschaften/anfrage', { user_id: 'lea' })
  await lea('POST', '/me/freundschaften/noah/annehmen')

  const zuZweit = { chat: chat(['lea', 'noah'], { art: 'match' }), weg: '/me/chats/lea-noah', senden: '' }
  const gruppe = {
    chat: chat(['mia', 'lea', 'noah'], { id: 'k_77', art: 'gruppe', name: 'Wandern' }),
    weg: '/me/raumchats/k_77',
    senden: '/senden',
  }
  for (const { chat, weg, senden } of [zuZweit, gruppe]) {
    await lea('POST', weg + senden, { text: senden ? IHRES['words in a group'] : IHRES.words })
    const ort = { lat: Number(IHRES.place), lng: 8.5 }
    const umfrage = { frage: IHRES.poll, antworten: ['Ja', 'Nein'], dauer_stunden: 24 }
    for (const beilage of [
      { art: 'ort', ...ort },
      { art: 'live', ...ort, minuten: 60 },
      { art: 'umfrage', ...umfrage },
    ]) {
      await lea('POST', `${weg}/beilage`, beilage)
    }
    const vorhin = { von: 'lea', chat: chat.id, at: jetzt() - 60_000 }
    for (const einmal of [false, true]) {
      const id = neueId()
      const nachricht = schreiben(zustand, chat, 'lea', { medium: { id, art: 'foto', geprueftAm: 0 } }).id
      const dateien = { ganz: `leas_${id}`, unscharf: `leas_${id}` }
      const wie = { width: 9, height: 9, befund: {}, gesehen: {}, aufgedeckt: {} }
      zustand.media.medien[id] = { id, art: 'foto', nachricht, einmal, dateien, ...vorhin, ...wie }
    }
    const dokument = { name: 'Plan', endung: 'pdf', groesse: 9 } as const
    const id = neueId()
    zustand.media.dokumente[id] = { ...vorhin, ...dokument, datei: `leas_${id}` }
    schreiben(zustand, chat, 'lea', { beilage: { art: 'dokument', id, ...dokument } })
  }

  const darauf = { overlay: { beschriftung: IHRES.story }, fuer: 'freunde', stand: 'approved' } as const
  zustand.stories.stories.tagebuch = {
    ...{ ...darauf, von: 'lea', at: jetzt() - 60_000, art: 'video', width: 9, height: 9 },
    ...{ dateien: { ganz: 'leas_film', still: 'leas_still' }, gesehen: {}, reaktionen: {}, stimmen: {} },
  }

  zustand.kurzvideos.videos.ausflug = {
    ...{
      von: 'lea',
      at: jetzt() - 60_000,
      text: IHRES['a short video'],
      oeffentlich: true,
      stand: 'approved',
    },
    ...{ dateien: { ganz: 'leas_kurzfilm', still: 'leas_still' }, herzen: {}, ausgeblendet: {} },
    kommentare: [{ id: 'a', von: 'lea', at: jetzt(), text: IHRES['a short video'] }],
  }

  chat(['mia', 'lea', 'noah'], { id: 'k_88', art: 'gruppe', raum: 'wandern', name: 'Gipfel' })
  unternehmungen(zustand)

  chat(['mia', 'noah'])
  zustand.friends.freundschaften.beide = { von: 'mia', an: 'lea', gefragt: 0, seit: 1, eng: [] }
  await als('mia')('POST', '/me/chats/mia-noah/beilage', { art: 'kontakt', user_id: 'lea' })
  await lea('POST', '/me/paar', { match_id: 'lea-noah' })
  await lea('PUT', '/me/karte/freigabe', { modus: 'alle', dauer: 'immer', einwilligung: true })
  await lea('POST', '/me/karte/standort', { lat: Number(IHRES.place), lon: 8.5 })
  const start = new Date(jetzt() + 3_600_000).toISOString()
  const notiz = IHRES['a planned call']
  await lea('POST', '/me/anrufe-geplant', { art: 'freund', ziel: 'noah', start, notiz })
  await lea('POST', '/me/anrufe-geplant', { art: 'gruppe', ziel: '77', start, notiz })
  await lea('POST', '/me/chats/lea-noah/anruf', {})
  await lea('POST', '/me/gratis-chat/gruppen/77/anruf', {})
  return { zustand, lager, lea, noah }
}

type Lage = Awaited<ReturnType<typeof bekannte>>

/** What Noah may have kept: names and ids of hers, and addresses that work without a token. */
async function behalten({ zustand, noah }: Lage) {
  const { medien, dokumente } = zustand.media
  const { live, orte } = zustand.map
  const adressen: string[] = []
  for (const weg of ['/stories/tagebuch/link', '/kurzvideos/ausflug/link'])
    adressen.push((await noah('GET', weg)).daten.url)
  for (const id of Object.keys(medien)) {
    await noah('POST', `/me/chatmedien/${id}/aufdecken`)
    adressen.push((await noah('GET', `/me/chatmedien/${id}/link`)).daten.url)
  }
  for (const id of Object.keys(dokumente)) {
    adressen.push((await noah('POST', `/me/chat-dokumente/${id}/link`)).daten.url)
  }
  for (const weg of ['/me/chats/lea-noah', '/me/raumchats/k_77']) {
    for (const { beilage } of (await noah('GET', weg)).daten.nachrichten) adressen.push(beilage?.karte)
  }
  return {
    adressen: adressen.filter(Boolean),
    namen: [
      'lea',
      'lea-noah',
      'k_77',
      '77',
      'd:lea-noah',
      '88',
      'leas_foto',
      'LEA24',
      'lea_in_wil',
      'Quitten',
    ],
    ids: [
      ...[zustand.calls.anrufe, zustand.calls.gruppenanrufe].flatMap((tabelle) => Object.keys(tabelle)),
      ...[
        medien,
        dokumente,
        zustand.chats.umfragen,
        live,
        orte,
        zustand.stories.stories,
        zustand.kurzvideos.videos,
        zustand.planen.anlaesse,
        zustand.planen.umfragen,
        zustand.experiences.erlebnisse,
        zustand.album.fotos,
      ].flatMap((tabelle) => Object.keys(tabelle)),
      ...Object.values(zustand.chats.chats).flatMap(({ nachrichten }) => String(nachrichten[0]?.id)),
    ],
  }
}

/** Stands in every field that a route reads, of its query and its body. */
let wert: string | undefined
let gelesen = false

function jedesFeld(): string | undefined {
  gelesen = true
  return wert
}

beforeEach(() => {
  const { parse } = JSON
  const felder = new Proxy({}, { get: jedesFeld, ownKeys: () => [] })
  jest
    .spyOn(JSON, 'parse')
    .mockImplementation((text: string, wie) => (text === '"jedes"' ? felder : parse(text, wie as never)))
  const query: (this: HonoRequest, name: string) => unknown = HonoRequest.prototype.query
  jest.spyOn(HonoRequest.prototype, 'query').mockImplementation(function (this: HonoRequest, name = '') {
    if (wert === undefined) return query.call(this, name) as never
    // Nothing could make a smaller picture of what stands for one here.
    return (name === 'kreis' ? undefined : name === 'offen' ? '1' : jedesFeld()) as never
  })
})

afterEach(() => {
  wert = undefined
  jest.restoreAllMocks()
})

/** Noah after what has happened: `rufen` notes what he finds of Lea's, and what she hears of him. */
async function noahNach(geschehen: (lage: Lage) => Promise<unknown>, funde: Set<string>) {
  const lage = await bekannte()
  const behaltenes = await behalten(lage)
  await geschehen(lage)
  const { zustand, lager } = lage
  const { token } = anmelden(zustand, finden(zustand.mitglieder, 'noah'))
  const alles = app(lager)
  let dateien: string[] = []
  lager.dateien.lesen = (name) => {
    dateien.push(name)
    return Buffer.from('Bild')
  }
  lager.dateien.oeffnen = async (name) => {
    dateien.push(name)
    return new Blob(['Bild'])
  }

  async function rufen(method: string, weg: string): Promise<number> {
    Object.assign(zustand.betrieb, { gebremst: {}, langeGebremst: {} })
    dateien = []
    const bisher = Object.keys(zustand.mitteilungen).length
    const headers = { Authorization: `Bearer ${token}` }
    const body = method === 'GET' ? undefined : '"jedes"'
    const antwort = await alles.request(weg, { method, headers, body })
    const text = await antwort.text()
    const gefunden = Object.entries(IHRES).flatMap(([was, wort]) => (text.includes(wort) ? was : []))
    if (dateien.some((name) => name.startsWith('leas_'))) gefunden.push('files')
    const neue = Object.values(zustand.mitteilungen).slice(bisher)
    if (neue.some(({ an, wer }) => an === 'lea' && wer === 'noah')) gefunden.push('is heard')
    for (const was of gefunden) funde.add(`${was}: ${method} ${weg}`)
    return antwort.status
  }
  return { ...behaltenes, rufen, routen: alles.routes }
}

/** Calls every route with all that Noah has kept, in each place of its path and each field. */
async function allesRufen(methoden: RegExp, geschehen: (lage: Lage) => Promise<unknown>): Promise<string[]> {
  const funde = new Set<string>()
  let noah = await noahNach(geschehen, funde)
  for (const adresse of noah.adressen) await noah.rufen('GET', adresse)
  const routen = new Map(noah.routen.map((eine) => [`${eine.method} ${eine.path}`, eine]))
  for (const { method, path } of routen.values()) {
    if (!methoden.test(method) || path.startsWith('/dev')) continue
    const { namen, ids, rufen } = noah
    const werte = [...namen, ...ids]
    const [vorn = '', ...rest] = path.split(/:\w+(?:\{[^}]+\})?/)
    for (const erster of rest.length > 1 ? namen : rest.length ? werte : ['']) {
      for (const zweiter of rest.length > 1 ? werte : [erster]) {
        wert = zweiter
        gelesen = false
        const weg = vorn + rest.map((teil, i) => encodeURIComponent(i ? zweiter : erster) + teil).join('')
        const status = await rufen(method, weg)
        if (!gelesen || (rest.length && (method === 'GET' || status === 404))) continue
        for (wert of werte) await rufen(method, weg)
      }
    }
    wert = undefined
    // He may have signed out, left the group or deleted his account.
    if (method !== 'GET' && (await rufen('GET', '/me/raumchats/k_77')) !== 200) {
      noah = await noahNach(geschehen, funde)
    }
  }
  return [...funde]
}

test('friends find all of it', async () => {
  const funde = await allesRufen(/GET/, async () => undefined)
  const gesucht = [...Object.keys(IHRES), 'files']
  expect(gesucht.filter((was) => !funde.some((fund) => fund.startsWith(`${was}:`)))).toEqual([])
}, 300_000)

test.each([
  ['who was blocked', /GET|POST|PUT|PATCH|DELETE/, ({ lea }: Lage) => lea('POST', '/me/blockieren/noah')],
  ['who has blocked', /GET/, ({ noah }: Lage) => noah('POST', '/me/blockieren/lea')],
])(
  '%s finds nothing of the other, whatever they call',
  async (_, methoden, blockieren) => {
    expect(await allesRufen(methoden, blockieren)).toEqual([])
  },
  300_000,
)
