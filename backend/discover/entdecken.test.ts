import type { FuerDich, Vorschlag } from '../../src/discover/typen'
import type { Me } from '../../src/shell/typen'
import { TAG } from '../bremsen'
import { probe } from '../probe'
import { meinProfil } from '../profile/meinProfil'
import type { MeinProfil } from '../profile/typen'
import { ankreuzen } from '../rooms/angekreuzt'
import { uhrStellen } from '../uhr'

afterEach(() => uhrStellen(0))

const FOTO = { id: 'f', datei: 'f', status: 'approved' } as const

/** People with a photo, who look for nobody in particular. */
function leute(...ids: string[]) {
  const hier = probe()
  for (const id of ids) {
    hier.mitglied(id, { geburtsdatum: '1995-05-05', geschlecht: id === 'noah' ? 'mann' : 'frau' })
    meinProfil(hier.zustand, id).fotos = [{ ...FOTO }]
  }
  const ruf = hier.als('lea')
  const deck = async (frage = ''): Promise<FuerDich> => (await ruf('GET', `/me/fuer-dich${frage}`)).daten
  const wer = async (frage = '') => (await deck(frage)).vorschlaege?.map(({ user_id }) => user_id).sort()
  const wischen = (user_id: string, art: string, mehr = {}) =>
    ruf('POST', '/me/wischen', { user_id, art, ...mehr })
  return {
    ...hier,
    lea: ruf,
    deck,
    wer,
    wischen,
    profil: (id: string) => meinProfil(hier.zustand, id),
    konto: (id: string, neu: Partial<Me>) => void Object.assign(hier.mitglied(id).konto, neu),
  }
}

test('two who like each other get one chat, which begins with the comment', async () => {
  const { als, wischen, lea, deck, profil } = leute('lea', 'noah')
  profil('noah').angaben.prompts = [{ k: 'sonntag', t: 'am See' }]
  const noah = als('noah')
  expect(
    (await wischen('noah', 'ja', { nachricht: ' Welcher See? ', bezug: 'prompt:0' })).daten,
  ).toMatchObject({
    match: false,
  })
  const { mag_dich } = (await noah('GET', '/me/fuer-dich')).daten
  expect(mag_dich).toMatchObject([
    { user_id: 'lea', art: 'ja', nachricht: 'Welcher See?', bezug: { art: 'prompt', t: 'am See' } },
  ])
  const { match, match_id } = (await noah('POST', '/me/wischen', { user_id: 'lea', art: 'ja' })).daten
  expect(match).toBe(true)
  for (const wer of [lea, noah]) {
    expect((await wer('GET', `/me/chats/${match_id}`)).daten.nachrichten).toMatchObject([
      { text: 'Welcher See?' },
    ])
  }
  // The reply was lost, and the tap comes again.
  expect((await wischen('noah', 'ja')).daten.match_id).toBe(match_id)
  expect((await lea('DELETE', '/me/wischen/noah')).status).toBe(409)
  expect((await deck('?modus=alle')).vorschlaege).toEqual([])
})

/** Only the first of the two looks for love. */
function musstNichtRauchen(wer: MeinProfil, raucht: MeinProfil) {
  wer.angaben.erleben = ['dating']
  wer.praeferenzen = { rauchen: { value: { wert: 'nein' }, weight: 'muss' } }
  raucht.angaben.smoking = 'ja'
}

test.each([
  ['is blocked', ({ als }) => als('noah')('POST', '/me/blockieren/lea')],
  ['makes a pause', ({ konto }) => konto('noah', { sichtbarkeit: 'verborgen' })],
  ['sees nobody, as she makes a pause herself', ({ konto }) => konto('lea', { sichtbarkeit: 'verborgen' })],
  ['only chats', ({ konto }) => konto('noah', { nur_chat: true })],
  ['has shown no face', ({ konto }) => konto('noah', { selfie_verifiziert: false })],
  ['writes with her', ({ chat }) => void chat(['lea', 'noah'])],
  [
    'has no approved photo',
    ({ profil }) => Object.assign(profil('noah'), { fotos: [{ ...FOTO, status: 'review' }] }),
  ],
  [
    'is not whom she looks for',
    ({ profil }) => Object.assign(profil('lea').angaben, { nur_mit: ['frauen'] }),
  ],
  ['looks for others', ({ profil }) => Object.assign(profil('noah').angaben, { nur_mit: ['maenner'] })],
  ['is not what her partner must be', ({ profil }) => musstNichtRauchen(profil('lea'), profil('noah'))],
  [
    'says that a partner must be other than her',
    ({ profil }) => musstNichtRauchen(profil('noah'), profil('lea')),
  ],
] as [string, (hier: ReturnType<typeof leute>) => unknown][])(
  'somebody who %s is shown nowhere and can’t be answered, whatever they said before',
  async (_, tun) => {
    const hier = leute('lea', 'noah')
    for (const id of ['lea', 'noah']) hier.profil(id).angaben.region = 'Bern'
    const orte = async () => {
      const { vorschlaege = [], mag_dich = [] } = await hier.deck('?modus=alle')
      const { personen } = (await hier.lea('GET', '/me/umkreis')).daten
      const profil = await hier.lea('GET', '/me/fuer-dich/noah')
      return [vorschlaege.length, mag_dich.length, personen.length, profil.status]
    }
    expect(await orte()).toEqual([1, 0, 1, 200])
    await hier.als('noah')('POST', '/me/wischen', { user_id: 'lea', art: 'sehr', nachricht: 'Hoi!' })
    // Never in two places at once.
    expect(await orte()).toEqual([0, 1, 1, 200])
    await tun(hier)
    expect(await orte()).toEqual([0, 0, 0, 404])
    expect((await hier.lea('GET', '/profile/noah/erklaerung')).status).toBe(404)
    expect((await hier.wischen('noah', 'ja')).status).toBeGreaterThanOrEqual(403)
  },
)

test('whoever shows no photo sees nobody, by whatever address', async () => {
  const { lea, deck, profil } = leute('lea', 'noah')
  for (const id of ['lea', 'noah']) profil(id).angaben.region = 'Bern'
  const orte = async () => [
    (await deck()).vorschlaege?.length ?? 0,
    (await lea('GET', '/me/umkreis')).daten.personen.length,
    (await lea('GET', '/me/fuer-dich/noah')).status,
    (await lea('GET', '/profile/noah/erklaerung')).status,
  ]
  expect(await orte()).toEqual([1, 1, 200, 200])
  profil('lea').fotos = []
  expect(await orte()).toEqual([0, 0, 404, 404])
})

test('who is anonymous shows to those alone whom they like, and can match', async () => {
  const { konto, wer, deck, als, wischen } = leute('lea', 'noah')
  konto('noah', { sichtbarkeit: 'anonym' })
  expect(await wer('?modus=alle')).toEqual([])
  const noah = als('noah')
  await noah('POST', '/me/wischen', { user_id: 'lea', art: 'ja' })
  expect(await deck()).toMatchObject({ mag_dich: [{ user_id: 'noah' }] })
  await noah('DELETE', '/me/wischen/lea')
  expect((await wischen('noah', 'ja')).status).toBe(404)
  await noah('POST', '/me/wischen', { user_id: 'lea', art: 'ja' })
  expect((await wischen('noah', 'ja')).daten.match).toBe(true)
})

test('whoever is "Divers" is met by those who look for them', async () => {
  const { mitglied, profil, wer } = leute('lea', 'noah', 'kim')
  mitglied('kim').geschlecht = 'andere'
  profil('lea').angaben.nur_mit = ['divers']
  expect(await wer('?modus=alle')).toEqual(['kim'])
})

test.each([
  [
    'too far away',
    ({ profil }) => {
      profil('lea').standort = { radius_km: 25, wo: { lat: 46.95, lon: 7.45 } }
      profil('noah').angaben.region = 'Zürich'
    },
  ],
  [
    'what must not be',
    ({ profil, zustand }) => {
      for (const id of ['lea', 'noah']) ankreuzen(zustand, id, 'dating_fest')
      profil('lea').praeferenzen = { rauchen: { value: { wert: 'nein' }, weight: 'muss' } }
      profil('noah').angaben.smoking = 'ja'
    },
  ],
] as [string, (hier: ReturnType<typeof leute>) => unknown][])(
  'somebody %s is in no deck and on no radar',
  async (_, tun) => {
    const hier = leute('lea', 'noah', 'mia')
    for (const id of ['lea', 'noah', 'mia']) hier.profil(id).angaben.region = 'Bern'
    expect(await hier.wer('?modus=alle')).toEqual(['mia', 'noah'])
    await tun(hier)
    expect(await hier.wer('?modus=alle')).toEqual(['mia'])
    const { personen } = (await hier.lea('GET', '/me/umkreis')).daten
    expect(personen.map(({ user_id }: Vorschlag) => user_id)).toEqual(['mia'])
  },
)

test('picks who no longer fit make room for others, within the fifteen of the day', async () => {
  const berner = Array.from({ length: 20 }, (_, i) => `b${i}`)
  const tessiner = Array.from({ length: 20 }, (_, i) => `t${i}`)
  const { profil, wer, wischen } = leute('lea', ...berner, ...tessiner)
  for (const id of berner) profil(id).angaben.region = 'Bern'
  for (const id of tessiner) profil(id).angaben.region = 'Tessin'
  profil('lea').standort = { radius_km: 25, wo: { lat: 46.95, lon: 7.45 } }
  const [erste = '', zweite = ''] = (await wer()) ?? []
  await wischen(erste, 'nein')
  await wischen(zweite, 'nein')
  profil('lea').reise = { ort: 'Lugano', lat: 46, lon: 8.95, radius_km: 25 }
  const dort = await wer()
  expect(dort).toHaveLength(13)
  expect(dort?.every((id) => id.startsWith('t'))).toBe(true)
})

test('whoever has had an answer leaves their place on the radar, and picks who left nobody behind are none', async () => {
  const { lea, deck, wischen, profil } = leute('lea', 'mia', 'noah')
  for (const id of ['lea', 'mia', 'noah']) profil(id).angaben.region = 'Bern'
  expect((await deck()).picks_gesamt).toBe(2)
  await wischen('mia', 'nein')
  expect((await lea('GET', '/me/umkreis')).daten.personen).toMatchObject([{ user_id: 'noah' }])
  profil('lea').reise = { ort: 'Scuol', lat: 46.8, lon: 10.3, radius_km: 5 }
  expect((await deck()).picks_gesamt).toBe(1)
})

test('"the whole country" is the one where people are', async () => {
  const { konto, profil, wer } = leute('lea', 'noah', 'mia')
  konto('noah', { country: 'DE' })
  profil('noah').reise = { ort: 'Sitten', lat: 46.23, lon: 7.36, radius_km: 25 }
  profil('mia').reise = { ort: 'Barcelona', lat: 41.39, lon: 2.16, radius_km: 25 }
  expect(await wer('?modus=alle')).toEqual(['noah'])
})

test('a like on a sentence names it as it was', async () => {
  const { profil, wischen, als } = leute('lea', 'noah')
  profil('noah').angaben.prompts = [{ k: 'sonntag', t: 'am See' }]
  await wischen('noah', 'ja', { bezug: 'prompt:0' })
  profil('noah').angaben.prompts = []
  const { mag_dich } = (await als('noah')('GET', '/me/fuer-dich')).daten
  expect(mag_dich).toMatchObject([{ bezug: { art: 'prompt', t: 'am See' } }])
})

test('a trip brings people near while it lasts, and a "must" without a value excludes nobody', async () => {
  const { profil, deck, wer } = leute('lea', 'noah')
  profil('lea').standort = { radius_km: 25, wo: { lat: 46.95, lon: 7.45 } }
  profil('lea').praeferenzen = { rauchen: { value: {}, weight: 'muss' } }
  profil('noah').angaben.region = 'Genf'
  expect(await wer()).toEqual([])
  profil('noah').reise = { ort: 'Bern', lat: 46.95, lon: 7.45, bis: '2999-01-01', radius_km: 25 }
  expect((await deck('?modus=alle')).vorschlaege).toMatchObject([
    { user_id: 'noah', reise: 'Bern', distanz_km: 2 },
  ])
  profil('noah').reise = { ort: 'Bern', lat: 46.95, lon: 7.45, bis: '2001-01-01', radius_km: 25 }
  expect(await wer('?modus=alle')).toEqual([])
})

test('the picks of a day stay until 19 o’clock; "all" goes on behind the last person served', async () => {
  const viele = Array.from({ length: 45 }, (_, i) => `m${i}`)
  const { deck, wischen } = leute('lea', ...viele)
  uhrStellen(Date.parse('2027-03-05T12:00:00Z') - Date.now())
  const heute = await deck()
  expect(heute).toMatchObject({ picks_gesamt: 15, takt_stunde: 19, ende: true })
  const [erste, ...rest] = heute.vorschlaege ?? []
  await wischen(erste?.user_id ?? '', 'nein')
  expect((await deck()).vorschlaege?.map(({ user_id }) => user_id)).toEqual(
    rest.map(({ user_id }) => user_id),
  )
  uhrStellen(Date.parse('2027-03-05T18:01:00Z') - Date.now())
  const abend = await deck()
  expect(abend.vorschlaege).toHaveLength(15)
  expect(abend.tag).not.toBe(heute.tag)

  const gesehen: string[] = []
  let cursor = ''
  for (let ende = false; !ende; ) {
    const seite = await deck(`?modus=alle&cursor=${encodeURIComponent(cursor)}`)
    for (const { user_id } of seite.vorschlaege ?? []) gesehen.push(user_id)
    // Whoever was served last has been answered by the time of the next page.
    await wischen(gesehen.at(-1) ?? '', 'nein')
    cursor = seite.cursor ?? ''
    ende = seite.ende
  }
  expect(gesehen).toHaveLength(44)
  expect(new Set(gesehen).size).toBe(44)
})

test('three double hearts a day; one taken back can be given again', async () => {
  const { wischen, lea, zustand } = leute('lea', 'mia', 'noah', 'elif', 'ruth')
  for (const wen of ['mia', 'noah', 'elif']) expect((await wischen(wen, 'sehr')).status).toBe(200)
  expect((await wischen('ruth', 'sehr')).status).toBe(409)
  const gehoert = () => Object.values(zustand.mitteilungen).map(({ an }) => an)
  expect(gehoert()).toEqual(['mia', 'noah', 'elif'])
  expect((await lea('DELETE', '/me/wischen/mia')).daten.sehr_uebrig).toBe(1)
  // Else she would look for somebody who is not there.
  expect(gehoert()).toEqual(['noah', 'elif'])
  expect((await wischen('ruth', 'sehr')).daten.sehr_uebrig).toBe(0)
  uhrStellen(TAG)
  expect((await wischen('mia', 'sehr')).daten.sehr_uebrig).toBe(2)
})

test('a second look shows whom a no met a month ago, once they have changed or like the member', async () => {
  const { wischen, deck, wer, als, profil } = leute('lea', 'mia', 'noah', 'elif')
  for (const wen of ['mia', 'noah', 'elif']) await wischen(wen, 'nein')
  profil('mia').angaben.interests = ['jassen']
  await als('noah')('POST', '/me/wischen', { user_id: 'lea', art: 'ja' })
  // Her like has been refused already: it is no news.
  await als('elif')('POST', '/me/wischen', { user_id: 'lea', art: 'ja' })
  await wischen('elif', 'nein')
  expect(await wer('?modus=zweiter')).toEqual([])
  uhrStellen(31 * TAG)
  expect(await wer('?modus=zweiter')).toEqual(['mia', 'noah'])
  const { vorschlaege } = await deck('?modus=zweiter')
  expect(vorschlaege?.find(({ user_id }) => user_id === 'mia')?.zweiter_blick).toEqual({
    neu: [{ art: 'interessen', werte: ['jassen'] }],
    mag_dich: false,
  })
})

test('what the member feels like today narrows the picks until midnight', async () => {
  const { deck, lea, profil } = leute('lea', 'mia', 'noah')
  profil('mia').angaben.erleben = ['sport']
  expect((await lea('PUT', '/me/heute', { wahl: ['sport', 'unsinn'] })).daten.wahl).toEqual(['sport'])
  expect(await deck()).toMatchObject({ vorschlaege: [{ user_id: 'mia' }], heute: { ausgeblendet: 1 } })
  uhrStellen(TAG)
  expect((await deck()).vorschlaege).toHaveLength(2)
})

test('only those in a room see who is in it', async () => {
  const { wer, deck, lea, chat } = leute('lea', 'mia', 'noah')
  chat(['mia'], { id: 'velo', art: 'thema', raum: 'velo' })
  expect((await lea('GET', '/me/fuer-dich?raum=velo')).status).toBe(403)
  expect((await lea('GET', '/me/umkreis?raum=velo')).status).toBe(403)
  chat(['lea', 'mia'], { id: 'velo', art: 'thema', raum: 'velo' })
  expect(await wer('?modus=alle&raum=velo')).toEqual(['mia'])
  expect((await deck('?raum=velo')).bereit).toBe(true)
})

test('protected values need the consent, lie encrypted and go with it', async () => {
  const { lea, zustand } = leute('lea')
  const neu = [{ field: 'grenzen', value: 'nur_mit_schutz', visibility: 'matching' }]
  expect((await lea('PUT', '/me/geschuetzt', neu)).status).toBe(403)
  await lea('PUT', '/me/consents/sensibel', { version: 'v1' })
  expect((await lea('PUT', '/me/geschuetzt', neu)).daten).toEqual({
    grenzen: { value: 'nur_mit_schutz', visibility: 'matching' },
  })
  expect(JSON.stringify(zustand.discover.geschuetzt)).not.toContain('schutz')
  await lea('DELETE', '/me/consents/sensibel')
  expect(zustand.discover.geschuetzt).toEqual({})
})

test('protected values reach those alone for whom they are', async () => {
  const { als, deck, lea, zustand } = leute('lea', 'ada', 'mia', 'noah')
  for (const id of ['lea', 'ada', 'mia']) ankreuzen(zustand, id, 'dating_fest')
  const sagen = async (wer: string, visibility: string, value: string) => {
    await als(wer)('PUT', '/me/consents/sensibel', { version: 'v1' })
    await als(wer)('PUT', '/me/geschuetzt', [{ field: 'beziehungsmodell', value, visibility }])
  }
  const reihe = async (tage: number) => {
    uhrStellen(tage * TAG)
    return (await deck()).vorschlaege?.map(({ user_id }) => user_id)
  }
  const vorher = await deck('?modus=alle')
  await sagen('lea', 'matching', 'monogam')
  await sagen('ada', 'none', 'offen')
  await sagen('mia', 'none', 'monogam')
  expect(await reihe(1)).toEqual(['ada', 'mia', 'noah'])
  await sagen('mia', 'matching', 'monogam')
  expect(await reihe(2)).toEqual(['mia', 'ada', 'noah'])
  // Neither the value nor a score that tells of it.
  expect((await deck('?modus=alle')).vorschlaege?.map(({ score }) => score)).toEqual(
    vorher.vorschlaege?.map(({ score }) => score),
  )
  expect(JSON.stringify(await deck())).not.toContain('monogam')

  await sagen('mia', 'profile', 'monogam')
  const gezeigt = { anvertraut: { beziehungsmodell: 'monogam' } }
  expect((await lea('GET', '/me/fuer-dich/mia')).daten).toMatchObject(gezeigt)
  expect((await als('noah')('GET', '/me/fuer-dich/mia')).daten).not.toHaveProperty('anvertraut')
  await als('mia')('DELETE', '/me/consents/sensibel')
  expect((await lea('GET', '/me/fuer-dich/mia')).daten).not.toHaveProperty('anvertraut')
})

test('whom a friend recommends lies on top of the deck, once the card is opened', async () => {
  const { als, chat, lea, deck, profil, wischen, zustand } = leute('lea', 'mia', 'noah', 'elif')
  zustand.friends.freundschaften.f = { von: 'mia', an: 'noah', gefragt: 1, seit: 1, eng: [] }
  chat(['mia', 'lea'])
  const empfehlen = (user_id: string) => als('mia')('POST', '/me/chats/mia-lea/empfehlen', { user_id })
  expect((await empfehlen('elif')).status).toBe(409)
  // Nobody is introduced to their friends.
  zustand.friends.freundschaften.g = { von: 'lea', an: 'noah', gefragt: 1, seit: 1, eng: [] }
  expect((await empfehlen('noah')).status).toBe(409)
  delete zustand.friends.freundschaften.g
  await empfehlen('noah')
  const [nachricht] = (await lea('GET', '/me/chats/mia-lea')).daten.nachrichten
  expect(nachricht.empfehlung).toMatchObject({ name: 'Noah' })
  expect(JSON.stringify(nachricht)).not.toContain('noah')
  // Whom she herself would never be shown.
  Object.assign(profil('mia').angaben, { nur_mit: ['frauen'] })
  const eigene = (await als('mia')('GET', '/me/chats/mia-lea')).daten.nachrichten[0]
  expect(eigene.empfehlung).toEqual({ name: 'Noah' })
  const zeile = (await lea('GET', '/me/posteingang')).daten.chats[0]
  const { fixiert_liste } = (await lea('POST', `/me/nachrichten/${nachricht.id}/fixieren`, { an: true }))
    .daten
  const { antwort } = (await lea('POST', '/me/chats/mia-lea', { text: 'Wer?', antwort_auf: nachricht.id }))
    .daten
  expect([zeile.letzte, fixiert_liste[0], antwort]).toMatchObject(Array(3).fill({ empfehlung: true }))
  await wischen('noah', 'nein')
  await lea('POST', `/me/empfehlungen/${nachricht.id}/oeffnen`)
  expect((await deck()).vorschlaege?.map(({ user_id }) => user_id)).toEqual(['noah', 'elif'])
  chat(['lea', 'noah'])
  const { daten } = await lea('POST', `/me/empfehlungen/${nachricht.id}/oeffnen`)
  expect(daten).toEqual({ user_id: 'noah', bekannt: true })
})

test('whoever comes for love meets whom they look for, whatever those have come for', async () => {
  const { wer, profil, wischen, als } = leute('lea', 'noah', 'mia', 'anna')
  for (const id of ['lea', 'mia']) profil(id).angaben.erleben = ['dating']
  profil('lea').angaben.seeking = ['frauen']
  expect(await wer()).toEqual(['anna', 'mia'])
  // Neither does he reach her by not looking for love.
  expect((await als('noah')('POST', '/me/wischen', { user_id: 'lea', art: 'sehr' })).status).toBe(404)
  expect((await wischen('anna', 'ja')).status).toBe(200)
})

test('in a room that is not about love one meets whom one wants to meet there', async () => {
  const { wer, profil, chat } = leute('lea', 'noah', 'mia')
  chat(['lea', 'noah', 'mia'], { id: 'velo', art: 'thema', raum: 'velo' })
  profil('lea').angaben = { erleben: ['dating'], nur_mit: ['frauen'] }
  expect(await wer('?modus=alle&raum=velo')).toEqual(['mia'])
  expect(await wer('?modus=alle')).toEqual(['mia', 'noah'])
})

test('whoever has looked before telling of themselves finds who fits the answers on top', async () => {
  const { lea, deck, profil } = leute('lea', 'anna', 'mia', 'noah')
  Object.assign(profil('anna').angaben, { interests: ['lesen'] })
  Object.assign(profil('noah').angaben, { interests: ['kochen'] })
  const erste = async () => (await deck()).vorschlaege?.[0]?.user_id
  expect(await erste()).toBe('anna')
  await lea('PUT', '/me/profil', { interests: ['kochen'], onboarding_step: 18 })
  expect(await erste()).toBe('noah')
  // From then on the picks hold for the day.
  await lea('PUT', '/me/profil', { interests: ['lesen'] })
  expect(await erste()).toBe('noah')
})
