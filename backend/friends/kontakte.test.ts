import type { Fund } from '../../src/friends/typen'
import { probe } from '../probe'

/** Lea and Mia are friends, and so are Mia and Noah; nobody knows Jonas. */
function bekannte() {
  const hier = probe()
  const { als, mitglied, zustand } = hier
  for (const id of ['lea', 'mia', 'noah', 'jonas']) {
    mitglied(id, { benutzername: `${id}.k`, konto: { email: `${id}@velun.example` } })
  }
  Object.assign(mitglied('jonas'), { nummer: '+41791111106', findbar: true })
  const paar = (von: string, an: string) => ({ von, an, gefragt: 1, seit: 2, eng: [] })
  Object.assign(zustand.friends.freundschaften, { a: paar('lea', 'mia'), b: paar('noah', 'mia') })
  const lea = als('lea')
  const finden = async (q: string, land = 'CH'): Promise<Fund[]> =>
    (await lea('POST', '/me/kontakte/finden', { q, land })).daten.personen
  return { ...hier, lea, finden }
}

test.each([
  ['@jonas.k', ['jonas']],
  ['Jonas.K', ['jonas']],
  ['jonas', []],
  ['Mia', ['mia']],
  ['noa', ['noah']],
  ['079 111 11 06', ['jonas']],
  ['JONAS@velun.example', []],
  ['/f/JONAS24', ['jonas']],
  ['lea.k', []],
])('Lea looks for "%s" and finds %j', async (q, wen) => {
  const { finden } = bekannte()
  expect((await finden(q)).map(({ user_id }) => user_id)).toEqual(wen)
})

test('each decides by what they are found', async () => {
  const { finden, mitglied } = bekannte()
  Object.assign(mitglied('jonas'), { findbar: false, findbar_benutzername: false, findbar_email: true })
  Object.assign(mitglied('noah'), { findbar_name: false })
  for (const q of ['@jonas.k', '079 111 11 06', 'Noah']) expect(await finden(q)).toEqual([])
  // Their @name does not show beside what they were found by.
  const [jonas] = await finden('jonas@velun.example')
  expect([jonas?.user_id, jonas?.benutzername]).toEqual(['jonas', undefined])
})

test('the number of somebody long gone tells nobody their name: it may have passed to whoever asks', async () => {
  const { als, finden, mitglied } = bekannte()
  const einlader = async () => (await als()('GET', '/einladung/suche?q=0791111106&land=CH')).daten.treffer
  expect([await finden('079 111 11 06'), await einlader()]).toMatchObject([
    [{ name: 'Jonas' }],
    [{ vorname: 'Jonas' }],
  ])
  mitglied('jonas').zuletzt -= 200 * 24 * 3600_000
  expect([await finden('079 111 11 06'), await einlader()]).toEqual([[], []])
})

test("a stranger's first message lands among the requests, once; an answer makes it a chat", async () => {
  const { als, finden, lea } = bekannte()
  const jonas = als('jonas')
  const schreiben = async (text: string) => {
    const [fund] = await finden('@jonas.k')
    return lea('POST', '/me/kontakte/nachricht', { ...fund?.such, text })
  }
  expect((await schreiben('Bist du der Jonas vom Chor?')).daten).toEqual({ status: 'gesendet' })
  expect((await schreiben('Hallo?')).status).toBe(409)
  expect(await finden('@jonas.k')).toMatchObject([{ nachricht_gesendet: true }])
  const { anfragen } = (await jonas('GET', '/me/posteingang')).daten
  expect(anfragen).toMatchObject([{ user_id: 'lea', kontakt: true, text: 'Bist du der Jonas vom Chor?' }])

  // Until then they know of each other what the request says.
  const vorher = (await jonas('GET', '/me/kontakt/lea')).daten
  expect([vorher.name, vorher.at_name]).toEqual(['Lea', undefined])

  // Whoever writes back by a search of their own accepts with it.
  const [fund] = (await jonas('POST', '/me/kontakte/finden', { q: '@lea.k' })).daten.personen
  const { daten } = await jonas('POST', '/me/kontakte/nachricht', { ...fund.such, text: 'Der bin ich!' })
  expect(daten.status).toBe('chat')
  expect((await lea('GET', `/me/chats/${daten.match_id}`)).daten.nachrichten).toMatchObject([
    { text: 'Bist du der Jonas vom Chor?' },
    { text: 'Der bin ich!' },
  ])
})

test('only a search of the own opens the way to a first message', async () => {
  const { als, finden, lea } = bekannte()
  const [fund] = await finden('@jonas.k')
  const such = { ...fund?.such, text: 'Hoi' }
  expect((await als('mia')('POST', '/me/kontakte/nachricht', such)).status).toBe(403)
  expect((await lea('POST', '/me/kontakte/nachricht', { ...such, an: 'noah' })).status).toBe(403)
  expect((await lea('POST', '/me/kontakte/nachricht', { text: 'Hoi' })).status).toBe(403)
})

test('who shows what to whom: friends, matches, and people who only share a room', async () => {
  const { als, chat, lea, mitglied, zustand } = bekannte()
  const profil = zustand.profile.mia
  if (profil)
    Object.assign(profil.angaben, { bio: 'Am See', geburtstag_freunden: true, zodiac_visible: true })
  Object.assign(mitglied('mia'), { geburtsdatum: '1999-01-22' })
  expect((await lea('GET', '/me/kontakt/jonas')).status).toBe(404)
  const mia = (await lea('GET', '/me/kontakt/mia')).daten
  expect(mia).toMatchObject({
    freund: true,
    geburtstag: '01-22',
    sternzeichen: 'wassermann',
    darf: { chat: true },
  })
  expect([mia.bio, mia.telefon]).toEqual([undefined, undefined])

  chat(['lea', 'jonas'], { id: 'neigungen', art: 'thema', raum: 'neigungen' })
  expect((await lea('GET', '/me/kontakt/jonas')).status).toBe(404)
  chat(['lea', 'jonas'], { id: 'velo', art: 'thema', raum: 'velo' })
  const jonas = (await lea('GET', '/me/kontakt/jonas')).daten
  expect(jonas).toMatchObject({ darf: { chat: false }, gemeinsame_raeume: [{ id: 'velo' }] })
  expect(jonas.online).toBeUndefined()

  chat(['lea', 'mia'], { art: 'match' })
  expect((await als('lea')('GET', '/me/kontakt/mia')).daten.bio).toBe('Am See')
})

test('a contact tells what the member has set and kept of the chat; emptying it touches one side', async () => {
  const { als, gespraech, lea } = bekannte()
  gespraech(['lea', 'mia'], 'Schau: https://velun.example/see', 'Schön!')
  const schluessel = 'd:lea-mia'
  await lea('POST', '/me/posteingang/favorit', { schluessel, favorit: true })
  await lea('POST', '/me/posteingang/stumm', { schluessel, stumm: true, dauer: '8h' })
  const kontakt = async () => (await lea('GET', '/me/kontakt/mia')).daten
  expect(await kontakt()).toMatchObject({ schluessel, favorit: true, stumm: true, medien: { links: 1 } })

  await lea('DELETE', '/me/chats/lea-mia')
  expect(await kontakt()).toMatchObject({ medien: { links: 0 } })
  const { chats } = (await lea('GET', '/me/posteingang')).daten
  expect(chats).toMatchObject([{ geleert: true, ungelesen: 0 }])
  expect((await als('mia')('GET', '/me/chats/lea-mia')).daten.nachrichten).toHaveLength(2)
})

test('who keeps to themselves who knows them shows a friend neither how many nor whom', async () => {
  const { als, lea, mitglied } = bekannte()
  mitglied('vera')
  for (const freund of ['lea', 'mia']) {
    await als('vera')('POST', '/me/freundschaften/anfrage', { user_id: freund })
    await als(freund)('POST', '/me/freundschaften/vera/annehmen')
  }
  const gemeinsam = async () => {
    const { gemeinsame_freunde, gemeinsame_freunde_liste } = (await lea('GET', '/me/kontakt/mia')).daten
    return [gemeinsame_freunde, gemeinsame_freunde_liste.length]
  }
  expect(await gemeinsam()).toEqual([1, 1])
  await als('mia')('PUT', '/me/profil', { gemeinsame_freunde_zeigen: false })
  expect(await gemeinsam()).toEqual([0, 0])
})

test('everybody writes to the team without asking', async () => {
  const { als, lea, mitglied } = bekannte()
  expect((await lea('GET', '/me/gratis-chat/team')).daten).toEqual({ team: [] })
  mitglied('vera').teamrolle = 'intern'
  expect((await lea('GET', '/me/gratis-chat/team')).daten.team).toMatchObject([
    { user_id: 'vera', rolle: 'intern' },
  ])
  const { match_id } = (await lea('POST', '/me/gratis-chat/team/vera/chat')).daten
  // The way from the contact's own screen.
  expect((await lea('POST', '/me/freundschaften/vera/chat')).daten).toEqual({ match_id })
  // Nor does it end with a friendship.
  await lea('POST', '/me/freundschaften/anfrage', { user_id: 'vera' })
  await als('vera')('POST', '/me/freundschaften/lea/annehmen')
  await lea('DELETE', '/me/freundschaften/vera')
  expect((await lea('POST', `/me/chats/${match_id}`, { text: 'Hilfe!' })).status).toBe(200)
  expect((await lea('POST', '/me/gratis-chat/team/jonas/chat')).status).toBe(404)
})

test('a group has a name and people who are connected with its founder', async () => {
  const { als, lea } = bekannte()
  const gruenden = (name: string, ...mitglieder: string[]) =>
    lea('POST', '/me/gratis-chat/gruppen', { name, mitglieder })
  for (const falsch of [gruenden('J', 'mia'), gruenden('Jass'), gruenden('Jass', 'lea')]) {
    expect((await falsch).status).toBe(400)
  }
  expect((await gruenden('Jass', 'mia', 'jonas')).status).toBe(403)
  expect((await gruenden('Jass am Donnerstag', 'mia')).status).toBe(200)
  const { chats } = (await als('mia')('GET', '/me/posteingang')).daten
  expect(chats).toMatchObject([{ typ: 'gruppe', name: 'Jass am Donnerstag' }])
})
