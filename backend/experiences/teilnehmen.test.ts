import { vereinen } from '../auth/konto/vereinen'
import { TAG } from '../bremsen'
import { themaVerlassen } from '../rooms/verlassen'
import { jetzt, uhrStellen } from '../uhr'
import { geplant } from './geplant'

const STUNDE = 3600_000

// Noon, when no night holds anything back.
beforeEach(() => uhrStellen(Date.parse('2027-06-01T10:00:00Z') - Date.now()))
afterEach(() => uhrStellen(0))

test('of two who take the last seat at the same moment one is too late; with a waiting list both have a place', async () => {
  const ohne = geplant()
  expect((await Promise.all([ohne.mitmachen('anna'), ohne.mitmachen('ben')])).sort()).toEqual([409, 'dabei'])
  const mit = geplant({ warteliste: true })
  expect(await mit.mitmachen('anna')).toBe('dabei')
  const chats = async (wer: string) =>
    (await mit.als(wer)('GET', '/me/posteingang')).daten.chats.map(
      ({ erlebnis_id }: { erlebnis_id: string }) => erlebnis_id,
    )
  expect([await chats('tim'), await chats('anna'), await chats('ben')]).toEqual([['see'], ['see'], []])
  expect(await mit.mitmachen('ben')).toBe('warteliste')
  expect(await mit.mitmachen('cleo')).toBe('warteliste')
  await mit.tun('anna', 'verlassen')
  expect([await mit.ich('anna'), await mit.ich('ben'), await mit.ich('cleo')]).toEqual([
    '',
    'dabei',
    'warteliste',
  ])
  expect(mit.gehoert('ben')).toEqual(['nachgerueckt'])
  expect(mit.gehoert('tim')).toEqual(['neu_dabei', 'verlassen', 'neu_dabei'])
})

test.each([
  ['for people from 60 on', [60, 99], [403, 403]],
  ['for everybody', [18, 99], ['dabei', 'dabei']],
] as const)('%s: who is 37, and who has not said how old they are', async (_, alter, stand) => {
  const { mitmachen, mitglied } = geplant({ alter: [...alter], plaetze: 9 })
  mitglied('anna').geburtsdatum = '1990-05-17'
  mitglied('ben').geburtsdatum = ''
  expect([await mitmachen('anna'), await mitmachen('ben')]).toEqual(stand)
})

test('on request the host decides, also about those who waited', async () => {
  const { mitmachen, tun, ich, gehoert } = geplant({ teilnahme: 'anfrage', warteliste: true })
  expect(await mitmachen('anna')).toBe('angefragt')
  expect((await tun('ben', 'teilnehmer/anna/annehmen')).status).toBe(403)
  await tun('tim', 'teilnehmer/anna/annehmen')
  expect(await mitmachen('ben')).toBe('warteliste')
  await tun('anna', 'verlassen')
  expect(await ich('ben')).toBe('angefragt')
  const { daten } = await tun('tim', 'teilnehmer/ben/ablehnen')
  expect(daten.teilnehmer).toEqual([])
  // Neither asking again nor leaving first changes that.
  await tun('ben', 'verlassen')
  expect(await mitmachen('ben')).toBe('abgelehnt')
  expect(gehoert('ben')).toEqual(['nachgerueckt', 'abgelehnt'])
})

test.each<[string, (alle: ReturnType<typeof geplant>) => unknown, string]>([
  ['the host calls it off', ({ tun }) => tun('tim', 'absagen'), 'abgesagt'],
  [
    'the host leaves us',
    async ({ als, spaeter }) => {
      await als('tim')('POST', '/me/loeschung', {})
      spaeter(TAG)
    },
    'abgesagt',
  ],
  ['too few come by the deadline', ({ spaeter }) => spaeter(2 * TAG), 'abgesagt'],
])('when %s, whoever counted on it hears so, and nothing stays pending', async (_, wie, status) => {
  const alle = geplant({ plaetze: 3, mindestens: 3, frist: jetzt() + 2 * TAG, warteliste: true })
  expect(await alle.mitmachen('anna')).toBe('dabei')
  await alle.tun(
    'anna',
    'checkin',
    { an: true, vertrauensperson: true, an_email: 'mama@velun.example' },
    'PUT',
  )
  await wie(alle)
  alle.spaeter(0)
  expect(alle.zustand.experiences.erlebnisse.see).toMatchObject({ status, sicher: {} })
  expect(alle.gehoert('anna')).toEqual(['abgesagt'])
  alle.spaeter(5 * TAG)
  expect(alle.gehoert('anna')).toEqual(['abgesagt'])
  expect(alle.mails()).not.toContain('mama@velun.example')
  expect(await alle.mitmachen('ben')).toBe(409)
})

test('who thinks better of leaving us within a day has lost no plan, which nobody came upon meanwhile', async () => {
  const { als, mitmachen, spaeter, gehoert, ich } = geplant({ plaetze: 3 })
  await mitmachen('anna')
  const findet = async (wer: string) => (await als(wer)('GET', '/me/erlebnisse')).daten.erlebnisse.length
  for (const wer of ['tim', 'anna']) {
    expect((await als(wer)('GET', '/me/loeschung')).daten.abgesagt).toEqual(['An den See'])
    await als(wer)('POST', '/me/loeschung', {})
  }
  spaeter(TAG - STUNDE)
  expect(await findet('ben')).toBe(0)
  for (const wer of ['tim', 'anna']) await als(wer)('DELETE', '/me/loeschung')
  spaeter(2 * STUNDE)
  expect([await findet('ben'), await ich('anna'), gehoert('anna')]).toEqual([1, 'dabei', []])

  // Whoever is expected tomorrow is missed at once.
  spaeter(TAG)
  await als('anna')('POST', '/me/loeschung', {})
  spaeter(0)
  expect((await als('tim')('GET', '/me/erlebnisse/see')).daten.belegt).toBe(1)
})

test('enough by the deadline, and it takes place although somebody leaves later', async () => {
  const { mitmachen, tun, spaeter, als } = geplant({ mindestens: 2, frist: jetzt() + 2 * TAG })
  await mitmachen('anna')
  spaeter(2 * TAG)
  await tun('anna', 'verlassen')
  spaeter(STUNDE)
  expect((await als('tim')('GET', '/me/erlebnisse/see')).daten).toMatchObject({
    status: 'offen',
    mindest_erreicht: true,
  })
})

test('a block between host and guest ends the participation and frees the seat', async () => {
  const { mitmachen, als, ich } = geplant({ warteliste: true })
  await mitmachen('anna')
  await mitmachen('ben')
  await als('anna')('POST', '/me/blockieren/tim')
  expect(await ich('ben')).toBe('dabei')
  expect(await ich('anna')).toBeUndefined()
})

test('who does not confirm to be home well is asked after by the person they trust, once', async () => {
  const { mitmachen, tun, spaeter, mails, gehoert } = geplant({ plaetze: 4 })
  for (const wer of ['anna', 'ben']) {
    await mitmachen(wer)
    await tun(wer, 'checkin', { an: true, vertrauensperson: true, an_email: `${wer}s@velun.example` }, 'PUT')
  }
  spaeter(3 * TAG + 3 * STUNDE + 1)
  expect(gehoert('anna')).toContain('angekommen')
  await tun('ben', 'angekommen')
  spaeter(2 * STUNDE)
  expect(mails()).toEqual([])
  spaeter(STUNDE)
  spaeter(STUNDE)
  expect(mails()).toEqual(['annas@velun.example'])
})

test.each<[string, (alle: ReturnType<typeof geplant>) => unknown]>([
  ['the host blocks them', ({ als }) => als('tim')('POST', '/me/blockieren/anna')],
  ['the host calls it off', ({ tun }) => tun('tim', 'absagen')],
  ['they leave before the others', ({ tun }) => tun('anna', 'verlassen')],
])('whoever has set out keeps their safety net although %s', async (_, wie) => {
  for (const bestaetigt of [false, true]) {
    const alle = geplant()
    const { mitmachen, tun, spaeter, mails, als } = alle
    await mitmachen('anna')
    const netz = { an: true, vertrauensperson: true, an_email: 'mama@velun.example' }
    await tun('anna', 'checkin', netz, 'PUT')
    spaeter(3 * TAG + STUNDE)
    await wie(alle)
    spaeter(2 * STUNDE + 1)
    expect((await als('anna')('GET', '/me/erlebnisse/see')).daten.sicher.checkin).toBe(true)
    expect(await mitmachen('anna')).toBe(409)
    if (bestaetigt) expect((await tun('anna', 'angekommen')).status).toBe(200)
    spaeter(3 * STUNDE)
    expect(mails()).toEqual(bestaetigt ? [] : ['mama@velun.example'])
    uhrStellen(Date.parse('2027-06-01T10:00:00Z') - Date.now())
  }
})

test('who leaves a tour half-way is asked soon after, and those who come back at its end', async () => {
  const ende = jetzt() + 5 * TAG
  const { mitmachen, tun, spaeter, mails, gehoert } = geplant({ plaetze: 4, ende })
  for (const wer of ['anna', 'ben']) {
    await mitmachen(wer)
    await tun(wer, 'checkin', { an: true, vertrauensperson: true, an_email: `${wer}s@velun.example` }, 'PUT')
  }
  // Before it begins nobody can have come home from it.
  expect((await tun('anna', 'angekommen')).status).toBe(409)
  spaeter(3 * TAG + STUNDE)
  for (const wer of ['anna', 'ben']) await tun(wer, 'verlassen')
  expect(await mitmachen('ben')).toBe('dabei')
  spaeter(STUNDE)
  expect([gehoert('anna'), gehoert('ben')]).toEqual([['angekommen'], []])
  spaeter(3 * STUNDE)
  expect(mails()).toEqual(['annas@velun.example'])
  spaeter(2 * TAG)
  expect(gehoert('ben')).toContain('angekommen')
})

test('lists begin with what is to come, and keep what one has joined though it was put aside before', async () => {
  const { zustand, tun, mitmachen, als, spaeter } = geplant({ plaetze: 5 })
  const { see } = zustand.experiences.erlebnisse
  if (!see) throw new Error('It was planned.')
  Object.assign(zustand.experiences.erlebnisse, {
    danach: { ...see, start: see.start + TAG, ende: see.ende + TAG },
    abgesagt: { ...see, status: 'abgesagt', leute: { anna: { stand: 'dabei', zeigen: true } } },
  })
  const liste = async () =>
    (await als('anna')('GET', '/me/erlebnisse')).daten.erlebnisse.map(({ id }: { id: string }) => id)
  expect(await liste()).toEqual(['see', 'danach', 'abgesagt'])
  await tun('anna', 'merken', { art: 'weg' }, 'PUT')
  expect(await liste()).toEqual(['danach', 'abgesagt'])
  await mitmachen('anna')
  expect(await liste()).toEqual(['see', 'danach', 'abgesagt'])
  spaeter(3 * TAG + 4 * STUNDE)
  expect(await liste()).toEqual(['danach', 'see', 'abgesagt'])
})

test('a request that nobody has answered ends with the event, and the guest hears so', async () => {
  const { mitmachen, ich, gehoert, spaeter, als } = geplant({ teilnahme: 'anfrage' })
  await mitmachen('anna')
  spaeter(3 * TAG + 4 * STUNDE)
  expect([await ich('anna'), gehoert('anna')]).toEqual(['', ['ohne_antwort']])
  expect((await als('tim')('GET', '/me/erlebnisse/see')).daten.teilnehmer).toEqual([])
})

test('after an event in a protected topic, who leaves the topic keeps neither it nor its chat', async () => {
  const { zustand, mitmachen, spaeter, als } = geplant({ raum: 'gesundheit' })
  await mitmachen('anna')
  spaeter(0)
  spaeter(4 * TAG)
  const da = async () => [
    (await als('anna')('GET', '/me/erlebnisse')).daten.erlebnisse.length,
    (await als('anna')('GET', '/me/posteingang')).daten.chats.length,
  ]
  expect(await da()).toEqual([1, 1])
  themaVerlassen(zustand, 'anna', 'gesundheit')
  spaeter(0)
  expect(await da()).toEqual([0, 0])
})

test('who comes late still joins while there are seats, until it is over', async () => {
  const { mitmachen, spaeter } = geplant({ warteliste: true })
  spaeter(3 * TAG + STUNDE)
  expect([await mitmachen('anna'), await mitmachen('ben')]).toEqual(['dabei', 409])
  spaeter(2 * STUNDE + 1)
  expect(await mitmachen('cleo')).toBe(409)
})

test('a declined invitation is over: coming after all takes the host’s yes', async () => {
  const { tun, mitmachen, ich } = geplant({
    teilnahme: 'anfrage',
    eingeladen: { anna: { von: ['tim'] } },
  })
  // A yes that is taken back at once leaves it as it was.
  expect(await mitmachen('anna')).toBe('dabei')
  await tun('anna', 'teilnahme-zuruecknehmen')
  expect(await ich('anna')).toBe('eingeladen')
  await tun('anna', 'einladung/ablehnen')
  expect(await mitmachen('anna')).toBe('angefragt')
})

test('a bookmark is enough to ask friends along, not to read who comes or to give out links', async () => {
  const { zustand, tun, mitmachen, als } = geplant({ plaetze: 5 })
  zustand.friends.freundschaften.ab = { von: 'anna', an: 'ben', seit: jetzt() } as never
  await mitmachen('ben', { zeigen: true })
  expect((await als('anna')('GET', '/me/erlebnisse/see/einladbar')).status).toBe(403)
  const { daten } = await tun('anna', 'merken', { art: 'gemerkt' }, 'PUT')
  expect(daten.einladen).toEqual({ freunde: true, link: false })
  expect((await als('anna')('GET', '/me/erlebnisse/see/einladbar')).daten.freunde).toMatchObject([
    { user_id: 'ben', status: 'frei' },
  ])
  expect((await als('anna')('GET', '/me/erlebnisse/see/einladungslink')).status).toBe(403)
})

test('only who shows their name is suggested as a friend afterwards, and nobody from a protected topic', async () => {
  for (const [raum, bekannte] of [
    ['wandern', ['ben', 'tim']],
    ['gesundheit', []],
  ] as const) {
    const { mitmachen, als } = geplant({ raum, plaetze: 5 })
    await mitmachen('anna')
    await mitmachen('ben', { zeigen: true })
    await mitmachen('cleo')
    const { daten } = await als('anna')('GET', '/me/freundschaften/vorschlaege')
    const aus = daten.vorschlaege.filter((einer: { aus_event: boolean }) => einer.aus_event)
    expect(aus.map(({ user_id }: { user_id: string }) => user_id).sort()).toEqual(bekannte)
  }
})

test('who leaves a protected topic leaves what is planned in it, and its host hears who does not come', async () => {
  const { zustand, mitmachen, tun, spaeter, als, gehoert } = geplant({
    raum: 'gesundheit',
    teilnahme: 'anfrage',
    plaetze: 5,
  })
  await mitmachen('anna')
  await mitmachen('ben')
  await tun('tim', 'teilnehmer/ben/annehmen')
  for (const wer of ['anna', 'ben']) themaVerlassen(zustand, wer, 'gesundheit')
  spaeter(0)
  const status = async (wer: string) => (await als(wer)('GET', '/me/erlebnisse/see')).status
  expect([await status('anna'), await status('ben')]).toEqual([404, 404])
  expect((await als('tim')('GET', '/me/erlebnisse/see')).daten.teilnehmer).toEqual([])
  expect(gehoert('tim')).toEqual(['anfrage', 'anfrage', 'verlassen'])
})

test('friends are asked along; the list tells nobody’s secret, and the host’s word needs no answer', async () => {
  const { zustand, als, tun, mitmachen, gehoert } = geplant({ plaetze: 5, teilnahme: 'anfrage' })
  for (const [gefragt, von, an] of [
    [1, 'tim', 'anna'],
    [2, 'anna', 'ben'],
    [3, 'anna', 'cleo'],
  ] as const) {
    zustand.friends.freundschaften[von + an] = { von, an, gefragt, seit: jetzt(), eng: [] }
  }
  await tun('tim', 'einladen', { user_ids: ['anna', 'fremd'] })
  expect((await als('anna')('GET', '/me/erlebnisse/see')).daten.einladung).toEqual({
    von: 'Tim',
    gastgeber: true,
  })
  expect(await mitmachen('anna')).toBe('dabei')
  // Ben comes without his name.
  await mitmachen('ben')
  await tun('tim', 'teilnehmer/ben/annehmen')
  const liste = async () =>
    (await als('anna')('GET', '/me/erlebnisse/see/einladbar')).daten.freunde
      .map(({ status }: { status: string }) => status)
      .sort()
  expect(await liste()).toEqual(['dabei', 'frei', 'frei'])
  const { daten } = await tun('anna', 'einladen', { user_ids: ['ben', 'cleo'] })
  expect(daten).toEqual({ eingeladen: ['ben', 'cleo'], uebersprungen: [] })
  expect(await liste()).toEqual(['dabei', 'eingeladen', 'eingeladen'])
  expect([gehoert('ben'), gehoert('cleo')]).toEqual([['angenommen'], ['eingeladen']])
  // A friend's invitation still needs the host.
  expect(await mitmachen('cleo')).toBe('angefragt')
})

test('of two accounts that become one the seat counts, and the safety net; a host has one seat', async () => {
  const { zustand, mitglied, lager } = geplant()
  const netz = { an: true, mail: false, email: '' }
  const sitz = (stand: 'dabei' | 'angefragt') => ({ stand, zeigen: true })
  const { see } = zustand.experiences.erlebnisse
  Object.assign(see ?? {}, { leute: { anna: sitz('angefragt'), ben: sitz('dabei') }, sicher: { ben: netz } })
  vereinen(lager, mitglied('anna'), mitglied('ben'))
  expect(see).toMatchObject({ leute: { anna: sitz('dabei') }, sicher: { anna: netz } })
  vereinen(lager, mitglied('tim'), mitglied('anna'))
  expect(see?.gastgeber).toBe('tim')
  expect(Object.keys(see?.leute ?? {})).toEqual([])
})

test('whom the host has asked and parted from since comes like anybody else, who has to be let in', async () => {
  const { zustand, als, tun, mitmachen } = geplant({ teilnahme: 'anfrage' })
  zustand.friends.freundschaften.ta = { von: 'tim', an: 'anna', gefragt: 1, seit: 1, eng: [] }
  await tun('tim', 'einladen', { user_ids: ['anna'] })
  await als('tim')('DELETE', '/me/freundschaften/anna')
  expect((await als('anna')('GET', '/me/erlebnisse/see')).daten.einladung).toBeUndefined()
  expect(await mitmachen('anna')).toBe('angefragt')
})

test('a stranger comes by a link until a new one ends it', async () => {
  const { tun, als, mitmachen, mitglied } = geplant({ teilnahme: 'anfrage', plaetze: 5 })
  mitglied('fremd')
  const code = async (neu = '') =>
    (await tun('tim', `einladungslink${neu}`, undefined, neu ? 'POST' : 'GET')).daten.url.split(
      'einladung=',
    )[1]
  const alter = await code()
  expect(await code()).toBe(alter)
  const neuer = await code('/neu')
  const sieht = async (mit: string) =>
    (await als('fremd')('GET', `/me/erlebnisse/see?einladung=${mit}`)).daten.ich
  expect([await sieht(alter), await sieht(neuer)]).toEqual(['', 'eingeladen'])
  expect(await mitmachen('fremd', { einladung: neuer })).toBe('dabei')
  // On a phone without the app the link comes to the back end.
  const { status, koepfe } = await als()('GET', `/erlebnis?id=see&einladung=${neuer}`)
  expect([status, koepfe.get('Location')]).toEqual([302, `http://localhost/erlebnis/see?einladung=${neuer}`])
})

test('a locked phone tells nothing of what is planned in a protected topic', async () => {
  const { mitmachen, tun, zustand } = geplant({ raum: 'gesundheit', titel: 'Selbsthilfe' })
  await mitmachen('anna')
  await tun('tim', 'absagen')
  const worte = Object.values(zustand.mitteilungen).map(({ text }) => text)
  expect(worte).toEqual(['Anna ist dabei: VELUN-Treffen', 'Das findet nicht statt: VELUN-Treffen'])
})
