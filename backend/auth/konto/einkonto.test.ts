import { app } from '../../app/app'
import { probe } from '../../probe'
import { meinProfil } from '../../profile/meinProfil'
import { jetzt, uhrStellen } from '../../uhr'
import { ueberallAbmelden } from '../sitzungen'

const TAG_MS = 24 * 3600_000
const ANNAS = '+41791234567'

/** Anna, with no number yet, and Ben, whose number she may turn out to have. */
function leute(ben: { nummer?: string; email?: string; wegSeit?: number; nur_chat?: boolean } = {}) {
  const alles = probe()
  const { nummer = ANNAS, email = 'ben@velun.example', wegSeit = 0, nur_chat = false } = ben
  alles.mitglied('anna', { konto: { telefon_bestaetigt: false, handy_pflicht: true } })
  alles.mitglied('ben', { nummer, zuletzt: jetzt() - wegSeit, konto: { email, nur_chat } })
  const anna = alles.als('anna')
  const code = () => alles.zustand.auth.ausgang[0]?.code
  const bestaetigen = async () => {
    await anna('POST', '/me/telefon', { nummer: ANNAS })
    return anna('POST', '/me/telefon/bestaetigen', { code: code() })
  }
  const antworten = (token: string, ja: boolean, mitCode = '') =>
    anna('POST', '/me/konto-zusammenfuehren', { token, ja, code: mitCode })
  return { ...alles, anna, code, bestaetigen, antworten }
}

test('who writes needs a number, and hears so by the header; who reads does not', async () => {
  const { anna, chat, bestaetigen } = leute({ nummer: '' })
  chat(['anna', 'ben'])
  const schreiben = () => anna('POST', '/me/chats/anna-ben', { text: 'Hoi' })
  const ohne = await schreiben()
  expect([ohne.status, ohne.koepfe.get('x-velun-handy')]).toEqual([403, '1'])
  for (const weg of ['/me/chats/anna-ben', '/me/posteingang', '/me', '/me/telefon']) {
    const { status, koepfe } = await anna('GET', weg)
    expect([weg, status, koepfe.get('x-velun-handy')]).toEqual([weg, 200, null])
  }
  expect((await bestaetigen()).daten).toEqual({})
  expect((await anna('GET', '/me/telefon')).daten).toMatchObject({
    bestaetigt: true,
    nummer_maskiert: expect.stringContaining('+41 79'),
    wechsel_maskiert: '',
  })
  expect((await anna('GET', '/me')).daten.handy_pflicht).toBe(false)
  expect((await schreiben()).status).toBe(200)
})

test('until a new number is proved the old one holds', async () => {
  const { anna, bestaetigen, code } = leute({ nummer: '' })
  await bestaetigen()
  await anna('POST', '/me/telefon', { nummer: '079 765 43 21' })
  const { daten } = await anna('GET', '/me/telefon')
  expect(daten).toMatchObject({ bestaetigt: true, vorgemerkt: '+41797654321' })
  expect([daten.nummer_maskiert.slice(-2), daten.wechsel_maskiert.slice(-2)]).toEqual(['67', '21'])
  await anna('POST', '/me/telefon/bestaetigen', { code: code() })
  expect((await anna('GET', '/me/telefon')).daten.nummer_maskiert.slice(-2)).toBe('21')
})

test("whoever had an account before is nobody's new customer", async () => {
  const { mitglied, promoter, bestaetigen, antworten } = leute()
  promoter('carla')
  const einlader = { mitglied: 'carla', art: 'p', kanal: null, freund: false, ueberstimmt: null } as const
  Object.assign(mitglied('anna'), { einlader })
  await antworten((await bestaetigen()).daten.zusammenfuehren.token, true)
  expect(mitglied('anna').einlader).toMatchObject({ mitglied: 'carla', spaeter: true })
})

test('a yes makes one account of two: its chats in order of time, and only the device that asked goes on', async () => {
  const { als, anna, chat, gespraech, bestaetigen, antworten, zustand } = leute()
  const [ben, carla] = [als('ben'), als('carla')]
  gespraech(['anna', 'ben'], 'Bin ich das?')
  for (const [wer, worte, vor] of [
    ['anna', 'eins', 40],
    ['ben', 'zwei', 30],
    ['anna', 'drei', 20],
  ] as const) {
    const hier = zustand.chats.chats[`${wer}-carla`] ?? chat([wer, 'carla'])
    const at = jetzt() - vor
    const id = ++zustand.chats.letzteId
    const leer = { entferntVon: {}, markiertVon: [], reaktionen: {}, geaendert: at }
    hier.nachrichten.push({ id, von: wer, at, text: worte, ...leer })
  }
  const { zusammenfuehren } = (await bestaetigen()).daten
  expect(zusammenfuehren).toMatchObject({ code_noetig: false })
  const { daten } = await antworten(zusammenfuehren.token, true)
  expect(daten).toMatchObject({ zusammengefuehrt: true, token: expect.any(String) })

  expect(Object.keys(zustand.mitglieder).sort()).toEqual(['anna', 'carla'])
  expect((await ben('GET', '/me')).status).toBe(403)
  expect((await anna('GET', '/me')).daten).toMatchObject({ id: 'anna', handy_pflicht: false })
  const { chats } = (await anna('GET', '/me/posteingang')).daten
  expect(chats.map(({ name }: { name: string }) => name)).toEqual(['Carla'])
  // Under both its addresses: what was written to the one that is gone still arrives.
  for (const id of ['anna-carla', 'ben-carla']) {
    const { nachrichten } = (await carla('GET', `/me/chats/${id}`)).daten
    expect(nachrichten.map(({ text }: { text: string }) => text)).toEqual(['eins', 'zwei', 'drei'])
  }
  expect(Object.values(zustand.promoter.codes.f).filter((wer) => wer === 'anna')).toHaveLength(2)
  expect(JSON.stringify(zustand)).not.toContain('"ben"')
  // Somebody else may have read the code on his phone.
  const [mail] = zustand.auth.ausgang
  expect(mail).toMatchObject({ an: 'ben@velun.example', text: expect.stringContaining('Teil eines anderen') })
})

test('nobody is shown to the friends of the other account unasked: the map waits, and of stories they hear', async () => {
  const { als, anna, bestaetigen, antworten, zustand } = leute()
  const freunde = { von: 'ben', an: 'carla', gefragt: 1, seit: 1, eng: [] }
  zustand.friends.freundschaften = { b: freunde, a: { ...freunde, von: 'anna', an: 'dora' } }
  const [ben, dora] = [als('ben'), als('dora')]
  als('carla')
  await ben('PUT', '/me/karte/freigabe', { modus: 'alle', dauer: 'immer', einwilligung: true })
  await ben('POST', '/me/karte/standort', { lat: 46.95, lon: 7.45 })
  const status = { text: 'Hoi', hintergrund: '#7c3aed', schrift: 'klar', sichtbarkeit: 'freunde' }
  expect((await ben('POST', '/me/stories/text', status)).status).toBe(200)
  await antworten((await bestaetigen()).daten.zusammenfuehren.token, true)
  expect((await dora('GET', '/me/karte')).daten.auf_karte).toEqual([])
  const { benachrichtigungen } = (await anna('GET', '/me/benachrichtigungen')).daten
  const ziele = benachrichtigungen.map(({ ziel }: { ziel: string }) => ziel)
  expect(ziele.sort()).toEqual(['/beitraege', '/karte'])
})

test('of two addresses the member hears which one counts; a checked selfie stays with its photo', async () => {
  const { bestaetigen, antworten, mitglied, zustand } = leute({ email: 'ben@velun.example' })
  mitglied('anna').konto.email = 'anna@velun.example'
  mitglied('ben').konto.selfie_verifiziert = true
  const foto = { id: 'f', datei: 'f', status: 'approved' as const }
  Object.assign(meinProfil(zustand, 'ben'), {
    fotos: [foto],
    einwilligungen: { biometrie: { version: '1', seit: 1 } },
  })
  const { token } = (await bestaetigen()).daten.zusammenfuehren
  expect((await antworten(token, true)).daten.text).toContain(
    'mit anna@velun.example, nicht mehr mit ben@velun.example',
  )
  expect(mitglied('anna').konto.selfie_verifiziert).toBe(true)
  expect(meinProfil(zustand, 'anna').einwilligungen).toHaveProperty('biometrie')
})

test('a call that comes again under the new token still counts once', async () => {
  const { anna, chat, bestaetigen, antworten, zustand, lager } = leute()
  chat(['anna', 'carla'])
  const { token } = (await bestaetigen()).daten.zusammenfuehren
  const neu = (await antworten(token, true)).daten.token
  await anna('POST', '/me/chats/anna-carla', { text: 'Hoi' }, 'derselbe')
  const nochmal = await app(lager).request('/me/chats/anna-carla', {
    method: 'POST',
    headers: { Authorization: `Bearer ${neu}`, 'X-Velun-Vorgang': 'derselbe' },
    body: JSON.stringify({ text: 'Hoi' }),
  })
  expect(nochmal.status).toBe(200)
  expect(zustand.chats.chats['anna-carla']?.nachrichten).toHaveLength(1)
})

test.each([
  ['in use', 0, false, 'ben'],
  ['long unused, with another way in', 400 * TAG_MS, true, 'anna'],
])('a no to an account %s: its number belongs to one of them alone', async (_, wegSeit, code, wem) => {
  const { bestaetigen, antworten, zustand } = leute({ wegSeit })
  const { zusammenfuehren } = (await bestaetigen()).daten
  expect(zusammenfuehren.code_noetig).toBe(code)
  expect((await antworten(zusammenfuehren.token, false)).daten.zusammengefuehrt).toBe(false)
  const mit = Object.values(zustand.mitglieder).filter(({ nummer }) => nummer === ANNAS)
  expect(mit.map(({ id }) => id)).toEqual([wem])
})

test('a number long unused opens the other account only with the code that went to its address', async () => {
  const { anna, bestaetigen, antworten, code, zustand, als } = leute({ wegSeit: 400 * TAG_MS })
  const { token } = (await bestaetigen()).daten.zusammenfuehren
  zustand.auth.codes = {}
  expect((await antworten(token, true, code())).status).toBe(400)
  expect((await anna('POST', '/me/konto-zusammenfuehren/code', { token })).status).toBe(200)
  const richtig = code() ?? ''
  expect(zustand.auth.ausgang[0]).toMatchObject({ an: 'ben@velun.example' })
  expect((await antworten(token, true)).status).toBe(400)
  const fremder = als('carla')
  const gestohlen = { token, ja: true, code: richtig }
  expect((await fremder('POST', '/me/konto-zusammenfuehren', gestohlen)).status).toBe(400)
  expect((await antworten(token, true, richtig)).daten.zusammengefuehrt).toBe(true)
})

test('without an address it takes the other account’s first name; whoever doesn’t know it has the number alone', async () => {
  const { bestaetigen, antworten, zustand } = leute({ wegSeit: 400 * TAG_MS, email: '' })
  const { token, vorname_noetig } = (await bestaetigen()).daten.zusammenfuehren
  expect(vorname_noetig).toBe(true)
  expect((await antworten(token, true)).status).toBe(400)
  expect((await antworten(token, true, 'Anna')).status).toBe(400)
  const nein = await antworten(token, false)
  expect([nein.daten.zusammengefuehrt, zustand.mitglieder.anna?.nummer]).toEqual([false, ANNAS])

  const zweite = leute({ wegSeit: 400 * TAG_MS, email: '' })
  const angebot = (await zweite.bestaetigen()).daten.zusammenfuehren
  expect((await zweite.antworten(angebot.token, true, 'ben')).daten.zusammengefuehrt).toBe(true)
})

test('whoever has but a number is asked for an address before it may be somebody else’s, once', async () => {
  const { anna, mitglied, zustand } = leute({ email: '', wegSeit: 151 * TAG_MS })
  mitglied('ben').konto.telefon_bestaetigt = true
  mitglied('carla', {
    nummer: '+41791111109',
    zuletzt: jetzt() - 151 * TAG_MS,
    konto: { email: 'c@velun.example' },
  })
  mitglied('dora', { nummer: '+41791111108', zuletzt: jetzt() - 400 * TAG_MS })
  for (let i = 0; i < 3; i++) {
    uhrStellen(i * 60_000)
    await anna('GET', '/me')
  }
  expect(zustand.auth.ausgang.map(({ an }) => an)).toEqual([ANNAS])
  uhrStellen(0)
})

test('a number typed into another account and left there: its owner is asked, once', async () => {
  const { als, anna, mitglied } = leute()
  const ben = als('ben')
  mitglied('anna').konto.email = 'anna@velun.example'
  await anna('POST', '/me/telefon', { nummer: ANNAS })
  const frage = async () => (await ben('GET', '/me/konto-frage')).daten.frage
  expect(await frage()).toBeNull()
  jest.useFakeTimers({ now: Date.now() + 3600_000, doNotFake: ['nextTick', 'setImmediate'] })
  const { id } = await frage()
  const weg = `/me/konto-frage/${id}`
  expect((await ben('POST', `${weg}/code`)).daten).toMatchObject({ email_maskiert: 'a•••@velun.example' })
  await ben('POST', `${weg}/nein`)
  expect(await frage()).toBeNull()
  jest.useRealTimers()
})

test('a no to the code that we offered is a no to the question, also when it comes too late', async () => {
  const { als, anna, mitglied, zustand } = leute()
  const ben = als('ben')
  mitglied('anna').konto.email = 'anna@velun.example'
  mitglied('anna').nummer_neu = ANNAS
  const frage = async () => (await ben('GET', '/me/konto-frage')).daten.frage
  const { token } = (await ben('POST', `/me/konto-frage/${(await frage()).id}/code`)).daten
  const antworten = (ja: boolean) => ben('POST', '/me/konto-zusammenfuehren', { token, ja, code: '' })
  expect((await antworten(false)).daten).toMatchObject({ zusammengefuehrt: false })
  expect(await frage()).toBeNull()
  expect([(await antworten(false)).status, (await antworten(true)).status]).toEqual([200, 400])
  expect((await anna('GET', '/me')).daten.id).toBe('anna')
  expect(zustand.mitglieder.ben?.nummer).toBe(ANNAS)
})

test('the proof of a number opens no account that has another one by now', async () => {
  const { bestaetigen, antworten, mitglied, zustand } = leute()
  const { token } = (await bestaetigen()).daten.zusammenfuehren
  mitglied('ben').nummer = '+41797654321'
  expect((await antworten(token, true)).status).toBe(400)
  expect(Object.keys(zustand.mitglieder)).toContain('ben')
})

test.each([
  ['signs out everywhere', ({ zustand }: ReturnType<typeof leute>) => ueberallAbmelden(zustand, 'ben')],
  [
    'locks one device out',
    async ({ als }: ReturnType<typeof leute>) => {
      const [ben] = [als('ben'), als('ben')]
      const [{ id }] = (await ben('GET', '/me/sessions')).daten.filter(
        ({ diese }: { diese: boolean }) => !diese,
      )
      await ben('DELETE', `/me/sessions/${id}`)
    },
  ],
])(
  'who hears of an offer for their account and %s ends it, with each code on its way',
  async (_, beenden) => {
    const hier = leute()
    const { als, bestaetigen, antworten, code, zustand } = hier
    const { token } = (await bestaetigen()).daten.zusammenfuehren
    expect(Object.values(zustand.push.glocke).map(({ an }) => an)).toEqual(['ben'])
    const fremd = als()
    await fremd('POST', '/auth/login-code', { email: 'ben@velun.example' })
    const gelesen = code()
    await beenden(hier)
    expect((await fremd('POST', '/auth/verify', { email: 'ben@velun.example', code: gelesen })).status).toBe(
      400,
    )
    expect((await antworten(token, true)).status).toBe(400)
  },
)

test.each<[string, (ben: ReturnType<ReturnType<typeof leute>['als']>) => Promise<unknown>]>([
  ['signs out on their only device', (ben) => ben('POST', '/auth/logout')],
  [
    'says that the other one is not theirs',
    async (ben) => {
      const { frage } = (await ben('GET', '/me/konto-frage')).daten
      await ben('POST', `/me/konto-frage/${frage.id}/nein`)
    },
  ],
])('who hears of an offer for their account and %s ends it', async (_, beenden) => {
  const { als, mitglied, bestaetigen, antworten } = leute()
  mitglied('anna').konto.email = 'anna@velun.example'
  const ben = als('ben')
  const { token } = (await bestaetigen()).daten.zusammenfuehren
  await beenden(ben)
  expect((await antworten(token, true)).status).toBe(400)
})

test('who says no to the account with their number is not asked about it from the other side', async () => {
  const { als, bestaetigen, antworten, mitglied } = leute()
  mitglied('anna').konto.email = 'anna@velun.example'
  await antworten((await bestaetigen()).daten.zusammenfuehren.token, false)
  expect((await als('ben')('GET', '/me/konto-frage')).daten.frage).toBeNull()
})

/** Jonas only chats, and wants more. */
function nurChat() {
  const alles = leute()
  alles.mitglied('jonas', { konto: { nur_chat: true } })
  alles.gespraech(['jonas', 'ben'], 'Hoi Ben')
  const jonas = alles.als('jonas')
  const angaben = { email: 'Jonas@velun.example', birth_date: '1997-02-28', gender: 'mann', country: 'CH' }
  const senden = (neu = {}) => jonas('POST', '/me/vervollstaendigen', { ...angaben, ...neu })
  return { ...alles, jonas, senden }
}

test.each([
  { birth_date: '1997-02-29' },
  { birth_date: '1997-13-01' },
  { birth_date: '0001-01-01' },
  { birth_date: `${new Date().getFullYear() - 17}-01-01` },
  { gender: 'egal' },
  { email: 'jonas' },
])('%p does not make a full account', async (falsch) => {
  const { senden, zustand } = nurChat()
  expect((await senden(falsch)).status).toBe(400)
  expect(zustand.auth.ausgang).toEqual([])
})

test('a full account keeps the chats; its address must be proved first', async () => {
  const { jonas, senden, code } = nurChat()
  const { email } = (await senden()).daten
  expect((await jonas('GET', '/me')).daten.nur_chat).toBe(true)
  const beweis = { email, code: code(), device_label: 'Android' }
  expect((await jonas('POST', '/auth/verify', beweis)).daten.token).toBeTruthy()
  expect((await jonas('GET', '/me')).daten).toMatchObject({ nur_chat: false, email: 'jonas@velun.example' })
  expect((await jonas('GET', '/me/posteingang')).daten.chats).toHaveLength(1)
  expect((await senden()).status).toBe(409)
})

test('what was begun for the chat account changes nothing of the full one that it has joined', async () => {
  const { jonas, senden, code, zustand } = nurChat()
  const { email } = (await senden()).daten
  const beweis = { email, code: code() }
  const { token } = (await senden({ email: 'ben@velun.example' })).daten.zusammenfuehren
  await jonas('POST', '/me/konto-zusammenfuehren', { token, ja: true, code: code() })
  expect((await jonas('POST', '/auth/verify', beweis)).status).toBe(400)
  expect(zustand.mitglieder.ben?.konto.email).toBe('ben@velun.example')
})

test("an address that has an account is that account's to prove; the fuller one then stays", async () => {
  const { jonas, senden, code } = nurChat()
  const { zusammenfuehren } = (await senden({ email: 'ben@velun.example' })).daten
  expect(zusammenfuehren).toMatchObject({ code_noetig: true, email_maskiert: 'b•••@velun.example' })
  const ja = { token: zusammenfuehren.token, ja: true }
  expect((await jonas('POST', '/me/konto-zusammenfuehren', { ...ja, code: '' })).status).toBe(400)
  expect((await jonas('POST', '/me/konto-zusammenfuehren', { ...ja, code: code() })).status).toBe(200)
  expect((await jonas('GET', '/me')).daten).toMatchObject({ id: 'ben', nur_chat: false })
})
