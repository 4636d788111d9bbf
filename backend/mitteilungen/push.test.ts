import { LEER } from '../experiences/leer'
import { probe } from '../probe'
import { jetzt, uhrStellen } from '../uhr'

/** Puts the back end's clock to this time of a winter's day in Switzerland. */
const um = (uhrzeit: string, tag = 14) =>
  uhrStellen(Date.parse(`2030-01-${tag}T${uhrzeit}:00+01:00`) - Date.now())
beforeEach(() => um('12:00'))
afterEach(() => uhrStellen(0))

/** Lea and Noah have a chat; the answers tell what Lea's browser shows since it last asked. */
async function zuZweit() {
  const alle = probe()
  alle.chat(['lea', 'noah'])
  const [lea, noah] = [alle.als('lea'), alle.als('noah')]
  let seit = (await lea('GET', '/me/push/neue')).daten.bis
  const neue = async (): Promise<string[]> => {
    uhrStellen(jetzt() - Date.now() + 1000)
    const { daten } = await lea('GET', `/me/push/neue?seit=${seit}`)
    seit = daten.bis
    return daten.neue.map(({ text }: { text: string }) => text)
  }
  const schreiben = (text: string) => noah('POST', '/me/chats/lea-noah', { text })
  return { ...alle, lea, noah, neue, schreiben }
}

test('who wrote what reaches a phone’s lock screen only with the preview, and can be answered only there', async () => {
  const dienst = pushdienst()
  const { lea, neue, schreiben } = await zuZweit()
  await lea('POST', '/me/push/token', HANDY)
  const aufDemHandy = async () => {
    await schreiben('Um acht am See?')
    return dienst.gebracht().map(({ data }) => [data.text, data.knoepfe])
  }
  expect(await aufDemHandy()).toEqual([['Du hast eine neue Nachricht.', undefined]])
  // The open app names them anyway.
  expect(await neue()).toEqual(['Noah: Um acht am See?'])
  expect(await neue()).toEqual([])
  await lea('PUT', '/me/push/einstellungen', { kategorien: { vorschau: true } })
  expect(await aufDemHandy()).toEqual([['Noah: Um acht am See?', 'nachricht']])
  await lea('POST', '/me/posteingang/gesperrt', { schluessel: 'd:lea-noah', gesperrt: true })
  expect(await aufDemHandy()).toEqual([['Neues in einem Chat', undefined]])
  dienst.ende()
})

test('what a notice brings has arrived, and no more', async () => {
  const { noah, neue, schreiben } = await zuZweit()
  const status = async () =>
    (await noah('GET', '/me/chats/lea-noah')).daten.nachrichten.map((eine: { status: string }) => eine.status)
  await schreiben('Kommt das an?')
  expect(await status()).toEqual(['gesendet'])
  await neue()
  await schreiben('Und das?')
  expect(await status()).toEqual(['zugestellt', 'gesendet'])
})

test('a chat before the member’s eyes announces nothing, and does again once they have left it', async () => {
  const { lea, neue, schreiben } = await zuZweit()
  await lea('GET', '/me/chats/lea-noah?nach=1')
  await schreiben('Siehst du mich?')
  expect(await neue()).toEqual([])
  await lea('GET', '/me/posteingang')
  await schreiben('Und jetzt?')
  expect(await neue()).toHaveLength(1)
})

test('a kind that is switched off stays silent; nobody else’s choice changes, and nothing unknown is kept', async () => {
  const { lea, noah, neue, schreiben } = await zuZweit()
  const setzen = (kategorien: unknown) => lea('PUT', '/me/push/einstellungen', { kategorien })
  expect((await setzen({ nachricht: false })).daten.kategorien).toMatchObject({
    nachricht: false,
    match: true,
  })
  await schreiben('Hoi')
  expect(await neue()).toEqual([])
  expect((await setzen({ erfunden: true })).status).toBe(400)
  expect((await setzen({ match: 'ja' })).status).toBe(400)
  expect((await noah('GET', '/me/push/einstellungen')).daten.kategorien.nachricht).toBe(true)
})

test('the night keeps back all but calls; in the morning comes the latest of each unread chat', async () => {
  const { lea, zustand, neue, schreiben, gespraech, als } = await zuZweit()
  gespraech(['mia', 'lea'], 'Hoi')
  um('23:30')
  await neue()
  await schreiben('Schläfst du?')
  await schreiben('Offenbar.')
  await als('mia')('POST', '/me/chats/mia-lea', { text: 'Gute Nacht' })
  await lea('GET', '/me/chats/mia-lea')
  expect(await neue()).toEqual([])
  expect(Object.values(zustand.mitteilungen)).toHaveLength(2)
  um('06:59', 15)
  expect(await neue()).toEqual([])
  um('07:00', 15)
  await lea('GET', '/me')
  expect(await neue()).toHaveLength(1)
})

test('who is asked into a room at night hears of it in the morning, unless they have come meanwhile', async () => {
  const { lea, noah, neue, chat } = await zuZweit()
  await lea('PUT', '/me/push/einstellungen', { kategorien: { vorschau: true } })
  for (const name of ['Jass', 'Chor'])
    chat(['noah'], { id: `k_${name}`, art: 'gruppe', raum: 'jassen', name })
  um('23:30')
  await neue()
  for (const name of ['Jass', 'Chor'])
    await noah('POST', `/me/kunden-raeume/${name}/einladen`, { user_id: 'lea' })
  await lea('POST', '/me/kunden-raeume/Chor/beitreten', { token: '' })
  um('07:00', 15)
  await lea('GET', '/me')
  expect(await neue()).toEqual(['Noah lädt dich in den Raum «Jass» ein.'])
})

test('a group of 50 writes through the night: in the morning each has what was for them, also of others', async () => {
  const { lea, neue, schreiben, als, chat, zustand } = await zuZweit()
  await lea('PUT', '/me/push/einstellungen', { kategorien: { vorschau: true } })
  const leute = Array.from({ length: 50 }, (_, i) => `gast${i}`)
  chat([...leute, 'lea'], { id: 'k_fest', art: 'gruppe', name: 'Fest' })
  um('22:30')
  await neue()
  await schreiben('Bis morgen am See.')
  const gaeste = leute.slice(0, 4).map((wer) => als(wer))
  for (let i = 0; i < 60; i++)
    await gaeste[i % 4]?.('POST', '/me/raumchats/k_fest/senden', { text: `Lied ${i}` })
  um('07:00', 15)
  await lea('GET', '/me')
  expect(await neue()).toEqual(['Noah: Bis morgen am See.', 'Gast3: Lied 59'])
  // Whoever wrote last has seen the rest.
  const hoeren = [...leute.filter((wer) => wer !== 'gast3'), 'lea', 'lea']
  expect(Object.values(zustand.mitteilungen).map(({ an }) => an)).toEqual(expect.arrayContaining(hoeren))
  expect(Object.keys(zustand.mitteilungen)).toHaveLength(hoeren.length)
})

test('what a member deletes, changes or takes back is told to nobody any more, neither at once nor in the morning', async () => {
  const { lea, noah, neue, schreiben, als, anfrage } = await zuZweit()
  anfrage('samuel', 'lea')
  await lea('PUT', '/me/push/einstellungen', { kategorien: { vorschau: true } })
  const danach = async () => {
    await schreiben('Hoi')
    const weg = (await schreiben('Nicht für dich')).daten.id
    const neu = (await schreiben('Um nuen?')).daten.id
    await noah('DELETE', `/me/nachrichten/${weg}?fuer=alle`)
    await noah('PATCH', `/me/nachrichten/${neu}`, { text: 'Um neun?' })
  }
  await danach()
  const ohne = 'Du hast eine neue Nachricht.'
  expect(await neue()).toEqual(['Noah: Hoi', ohne])
  um('23:30')
  await neue()
  await danach()
  await als('samuel')('POST', '/me/chats/anf_samuel-lea', { text: 'Verschrieben' })
  await als('samuel')('DELETE', '/me/matches/anf_samuel-lea')
  um('07:00', 15)
  await lea('GET', '/me')
  expect(await neue()).toEqual([ohne])
})

test('in the morning nobody hears of what they have switched off, muted, blocked or locked since', async () => {
  const { lea, neue, schreiben, gespraech, als } = await zuZweit()
  for (const wer of ['mia', 'jonas', 'samuel']) gespraech([wer, 'lea'], 'Hoi')
  await lea('PUT', '/me/push/einstellungen', { kategorien: { vorschau: true } })
  um('23:30')
  await neue()
  await schreiben('Das bleibt unter uns.')
  for (const wer of ['mia', 'jonas', 'samuel'])
    await als(wer)('POST', `/me/chats/${wer}-lea`, { text: 'Na?' })
  await als('samuel')('POST', '/me/gratis-chat/gruppen', { name: 'Badi', mitglieder: ['lea'] })
  await lea('POST', '/me/posteingang/gesperrt', { schluessel: 'd:lea-noah', gesperrt: true })
  await lea('POST', '/me/posteingang/stumm', { schluessel: 'd:mia-lea', stumm: true, dauer: '1w' })
  await lea('POST', '/me/blockieren/jonas')
  um('07:00', 15)
  await lea('GET', '/me')
  expect(await neue()).toEqual([
    'Du hast eine neue Nachricht.',
    'Samuel: Na?',
    'Samuel hat dich in die Gruppe «Badi» geholt.',
  ])
})

test('what was taken back at night rings for nobody in the morning; what was asked again does once', async () => {
  const { lea, als, neue, zustand } = await zuZweit()
  await lea('PUT', '/me/push/einstellungen', { kategorien: { vorschau: true } })
  const [samuel, jonas] = [als('samuel'), als('jonas')]
  zustand.friends.freundschaften.eine = { von: 'jonas', an: 'lea', gefragt: 1, seit: 2, eng: [] }
  zustand.experiences.erlebnisse.brunch = {
    ...{ ...structuredClone(LEER), titel: 'Brunch', raum: 'kochen', gastgeber: 'jonas', plaetze: 5 },
    ...{ start: jetzt() + 9e8, ende: jetzt() + 9.1e8 },
  }
  um('23:30')
  await neue()
  for (const wer of [samuel, als('mia')]) await wer('POST', '/me/freundschaften/anfrage', { user_id: 'lea' })
  await samuel('DELETE', '/me/freundschaften/lea')
  await als('mia')('DELETE', '/me/freundschaften/lea')
  await als('mia')('POST', '/me/freundschaften/anfrage', { user_id: 'lea' })
  await jonas('POST', '/me/erlebnisse/brunch/einladen', { user_ids: ['lea'] })
  await jonas('POST', '/me/erlebnisse/brunch/absagen')
  um('07:00', 15)
  await lea('GET', '/me')
  expect(await neue()).toEqual(['Mia möchte mit dir befreundet sein.'])
})

test('a call rings also where its chat is open', async () => {
  const { lea, noah, neue } = await zuZweit()
  await lea('GET', '/me/chats/lea-noah?nach=1')
  await noah('POST', '/me/chats/lea-noah/anruf', { video: false })
  expect(await neue()).toEqual(['Noah ruft dich an.'])
})

test('a device belongs to whoever signed in on it last, until that sign-in ends', async () => {
  const { lea, noah, als } = await zuZweit()
  const token = 'ExponentPushToken[abc123]'
  const geraete = async (wer: typeof lea) => (await wer('GET', '/me/push/einstellungen')).daten.geraete
  await lea('POST', '/me/push/token', { token })
  await noah('POST', '/me/push/token', { token })
  expect([await geraete(lea), await geraete(noah)]).toEqual([0, 1])
  await lea('DELETE', '/me/push/token', { token })
  expect(await geraete(noah)).toBe(1)
  await noah('POST', '/auth/logout')
  expect(await geraete(als('noah'))).toBe(0)

  await lea('POST', '/me/push/token', { token })
  await lea('DELETE', '/me/push/token', { token })
  expect(await geraete(lea)).toBe(0)
})

test('what is about friends and experiences stands under the bell of the one it is for', async () => {
  const { lea, noah } = await zuZweit()
  await noah('POST', '/me/freundschaften/anfrage', { user_id: 'lea' })
  const glocke = async (wer: typeof lea) =>
    (await wer('GET', '/me/benachrichtigungen')).daten.benachrichtigungen
  const [eine] = await glocke(lea)
  expect(eine).toMatchObject({ art: 'freund.anfrage', ziel: '/freunde?anfrage=noah', gelesen: false })
  expect((await noah('POST', `/me/benachrichtigungen/${eine.id}/oeffnen`)).status).toBe(404)
  await lea('POST', '/me/benachrichtigungen/gelesen')
  expect((await glocke(lea))[0].gelesen).toBe(true)
})

test('a request under the bell is read once it is answered, and gone once it is taken back', async () => {
  const { lea, noah, als, mitglied } = await zuZweit()
  mitglied('mia')
  const glocke = async () =>
    (await lea('GET', '/me/benachrichtigungen')).daten.benachrichtigungen.map(
      ({ art, gelesen }: Record<string, unknown>) => [art, gelesen],
    )
  for (const wer of [noah, als('mia')]) await wer('POST', '/me/freundschaften/anfrage', { user_id: 'lea' })
  await als('mia')('DELETE', '/me/freundschaften/lea')
  expect(await glocke()).toEqual([['freund.anfrage', false]])
  await lea('POST', '/me/freundschaften/anfrage', { user_id: 'noah' })
  expect(await glocke()).toEqual([['freund.anfrage', true]])
})

/** The push service, and what it has been handed for phones. */
function pushdienst(quittung = {}) {
  process.env.PUSH_DIENST = 'https://push.example'
  const dienst = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json(quittung))
  return {
    gebracht: () => dienst.mock.calls.splice(0).flatMap(([, anfrage]) => JSON.parse(String(anfrage?.body))),
    ende() {
      delete process.env.PUSH_DIENST
      dienst.mockRestore()
    },
  }
}
const HANDY = { token: 'ExponentPushToken[abc123]' }

test('phones get it by the push service, in the channel that sounds as the member wants; one without the app no more', async () => {
  const dienst = pushdienst({ data: [{ details: { error: 'DeviceNotRegistered' } }] })
  const { lea, schreiben } = await zuZweit()
  await lea('POST', '/me/push/token', HANDY)
  await lea('PUT', '/me/push/einstellungen', { kategorien: { ton: false } })
  await schreiben('Um acht am See?')
  await schreiben('Oder neun?')
  // Any field for the system beside the data, and it would draw the notification itself.
  expect(dienst.gebracht()).toEqual([
    {
      to: HANDY.token,
      data: {
        kennung: expect.any(String),
        titel: 'VELUN',
        text: 'Du hast eine neue Nachricht.',
        daten: { art: 'nachricht', match_id: 'lea-noah' },
        kanal: 'nachrichten_leise',
      },
      priority: 'high',
    },
  ])
  dienst.ende()
})

test('a phone falls silent once a call is answered, refused or over, and no earlier', async () => {
  const dienst = pushdienst()
  const { lea, noah } = await zuZweit()
  await lea('POST', '/me/push/token', HANDY)
  const anrufen = async () => (await noah('POST', '/me/chats/lea-noah/anruf', {})).daten.anruf_id
  const danach = async (tun: (id: string) => Promise<unknown>) => {
    const id = await anrufen()
    await lea('GET', '/me/anrufe')
    const [ruf, ...zuFrueh] = dienst.gebracht()
    expect([ruf.data.daten.anruf_id, ruf.ttl, zuFrueh]).toEqual([id, 45, []])
    await tun(id)
    await lea('GET', '/me')
    expect(dienst.gebracht().map(({ data }) => data)).toEqual([{ weg: [ruf.data.kennung], anruf_id: id }])
  }
  await danach((id) => lea('POST', `/me/anrufe/${id}/ablehnen`))
  await danach((id) => noah('POST', `/me/anrufe/${id}/beenden`))
  await danach(async () => uhrStellen(jetzt() - Date.now() + 45_000))
  await danach((id) => lea('POST', `/me/anrufe/${id}/annehmen`))
  dienst.ende()
})

test('what a member reads on one device leaves their phone’s screen, once', async () => {
  const dienst = pushdienst()
  const { lea, als, schreiben, gespraech } = await zuZweit()
  gespraech(['mia', 'lea'], 'Hoi')
  await lea('POST', '/me/push/token', HANDY)
  await schreiben('Eins')
  await schreiben('Zwei')
  await als('mia')('POST', '/me/chats/mia-lea', { text: 'Von mir' })
  const [eins, zwei] = dienst.gebracht().map(({ data }) => data.kennung)
  await lea('GET', '/me/chats/lea-noah')
  await lea('GET', '/me/chats/lea-noah')
  expect(dienst.gebracht().map(({ data, priority }) => [data, priority])).toEqual([
    [{ weg: [eins, zwei] }, 'normal'],
  ])
  dienst.ende()
})

test('what is deleted or changed, and who is blocked, leaves the phone’s screen', async () => {
  const dienst = pushdienst()
  const { lea, noah, schreiben } = await zuZweit()
  await lea('POST', '/me/push/token', HANDY)
  await lea('PUT', '/me/push/einstellungen', { kategorien: { vorschau: true } })
  const { id } = (await schreiben('Um nuen?')).daten
  const [{ data }] = dienst.gebracht()
  // What it quoted is gone, and with it who wrote: no buttons.
  const { knoepfe: _, ...erste } = data
  await noah('PATCH', `/me/nachrichten/${id}`, { text: 'Um neun?' })
  await noah('DELETE', `/me/nachrichten/${id}?fuer=alle`)
  expect(dienst.gebracht().map(({ data }) => data)).toEqual([
    { ...erste, text: 'Du hast eine neue Nachricht.', leise: true },
    { weg: [erste.kennung] },
  ])
  await schreiben('Hoi')
  const [{ data: zweite }] = dienst.gebracht()
  await lea('POST', '/me/blockieren/noah')
  expect(dienst.gebracht().map(({ data }) => data)).toContainEqual({ weg: [zweite.kennung] })
  dienst.ende()
})
