import type { Nachricht } from '../../src/chats/typen'
import type { VerlaufNeues } from '../../src/chats/verlauf/typen'
import { probe } from '../probe'

function zweiReden() {
  const { als, chat, anfrage, zustand } = probe()
  chat(['lea', 'noah'])
  const [lea, noah, mia] = [als('lea'), als('noah'), als('mia')]
  const weg = '/me/chats/lea-noah'
  const neues = async (wer: typeof lea, nach: number, stand = 0): Promise<VerlaufNeues> =>
    (await wer('GET', `${weg}?nach=${nach}&stand=${stand}`)).daten
  return { lea, noah, mia, weg, neues, anfrage, zustand }
}

test('ticks move as the other side loads, and a poll brings only what is new', async () => {
  const { lea, noah, weg, neues } = zweiReden()
  const gesendet: Nachricht = (await lea('POST', weg, { text: ' Hoi ' })).daten
  expect(gesendet).toMatchObject({ text: 'Hoi', von_mir: true, status: 'gesendet' })

  const beiLea = await neues(lea, Number(gesendet.id))
  expect(beiLea.nachrichten).toEqual([])
  const beiNoah = await neues(noah, Number(gesendet.id) - 1)
  expect(beiNoah.nachrichten?.map(({ text, von_mir }) => [text, von_mir])).toEqual([['Hoi', false]])
  expect((await neues(lea, Number(gesendet.id), beiLea.stand)).haken).toEqual({ [gesendet.id]: 'gelesen' })
})

test('warnings stand in a chat with a stranger, not in those with friends, the inviter or the team', async () => {
  const { als, chat, mitglied, zustand } = probe()
  const einlader = { mitglied: 'noah', art: 'f', kanal: 'wa', freund: false, ueberstimmt: null } as const
  mitglied('lea', { einlader })
  mitglied('vera', { teamrolle: 'intern' })
  for (const wer of ['tim', 'mia', 'noah', 'vera']) chat(['lea', wer])
  zustand.friends.freundschaften.a = { von: 'lea', an: 'mia', gefragt: 1, seit: 1, eng: [] }
  const hinweise = async (wer: string) =>
    (await als('lea')('GET', `/me/chats/lea-${wer}`)).daten.hinweise.length
  expect([
    await hinweise('tim'),
    await hinweise('mia'),
    await hinweise('noah'),
    await hinweise('vera'),
  ]).toEqual([3, 0, 0, 0])
})

test('a second try to send a message finds it stored, in a chat as in a request', async () => {
  const { lea, noah, weg, anfrage } = zweiReden()
  const hoi = { text: 'Hoi', versand: 'a' }
  const erste = (await lea('POST', weg, hoi)).daten
  expect((await lea('POST', weg, hoi)).daten).toEqual(erste)
  expect((await noah('POST', weg, hoi)).daten.id).not.toBe(erste.id)

  anfrage('noah', 'mia')
  for (const { text, versand, status } of [
    { ...hoi, status: 200 },
    { ...hoi, status: 200 },
    { ...hoi, versand: 'b', status: 403 },
  ]) {
    expect((await noah('POST', '/me/chats/anf_noah-mia', { text, versand })).status).toBe(status)
  }
})

test('an edit reaches the open chat; only its author may make it, and only for a while', async () => {
  const { lea, noah, weg, neues, zustand } = zweiReden()
  const { id } = (await lea('POST', weg, { text: 'Samstg?' })).daten
  const { stand } = await neues(noah, id)
  expect((await noah('PATCH', `/me/nachrichten/${id}`, { text: 'Nein' })).status).toBe(403)
  expect((await lea('PATCH', `/me/nachrichten/${id}`, { text: 'Samstag?' })).status).toBe(200)
  expect((await neues(noah, id, stand)).geaendert?.map(({ text }) => text)).toEqual(['Samstag?'])

  const nachricht = zustand.chats.chats['lea-noah']?.nachrichten.at(-1)
  if (nachricht) nachricht.at -= 16 * 60_000
  expect((await lea('PATCH', `/me/nachrichten/${id}`, { text: 'Sonntag?' })).status).toBe(403)
})

test('an answer whose question is edited changes along; a reaction given twice is taken back', async () => {
  const { lea, noah, weg, neues } = zweiReden()
  const { id } = (await lea('POST', weg, { text: 'Samstg?' })).daten
  const antwort = (await noah('POST', weg, { text: 'Gern', antwort_auf: id })).daten
  const { stand } = await neues(noah, antwort.id)
  await lea('PATCH', `/me/nachrichten/${id}`, { text: 'Samstag?' })
  const { geaendert } = await neues(noah, antwort.id, stand)
  expect(geaendert?.find((eine) => eine.id === antwort.id)?.antwort?.text).toBe('Samstag?')

  const reagieren = async () => (await noah('POST', `/me/nachrichten/${id}/reaktion`, { emoji: '❤️' })).daten
  expect(await reagieren()).toEqual({ reaktionen_n: [{ emoji: '❤️', n: 1, meine: true }] })
  expect(await reagieren()).toEqual({ reaktionen_n: [] })
})

test('whoever has sent their message is typing no more', async () => {
  const { lea, noah, weg } = zweiReden()
  const tippt = async () => (await noah('GET', weg)).daten.tippt
  await lea('POST', `${weg}/tippt`)
  expect(await tippt()).toBe(true)
  await lea('POST', weg, { text: 'Hoi' })
  expect(await tippt()).toBe(false)
})

test('after a block neither finds the chat, and nothing reaches the other side', async () => {
  const { lea, noah, weg } = zweiReden()
  const { id } = (await noah('POST', weg, { text: 'Hoi' })).daten
  await lea('POST', '/me/blockieren/noah')
  for (const [method, wohin, body] of [
    ['PATCH', `/me/nachrichten/${id}`, { text: 'Du …' }],
    ['POST', `/me/nachrichten/${id}/reaktion`, { emoji: '😡' }],
    ['POST', weg, { text: 'Hallo?' }],
    ['GET', weg],
  ] as const) {
    expect((await noah(method, wohin, body)).status).toBe(404)
  }
  expect((await lea('GET', weg)).status).toBe(404)
})

test.each(['tippt_zeigen', 'online_zeigen'])(
  '%s: whoever switches it off sees it of nobody',
  async (schalter) => {
    const { lea, noah, weg, neues } = zweiReden()
    const feld = schalter.replace('_zeigen', '')
    await Promise.all([lea, noah].map((wer) => wer('POST', `${weg}/tippt`)))
    expect(await neues(lea, 1)).toHaveProperty(feld)
    expect((await lea('PUT', '/me/profil', { [schalter]: false })).status).toBe(200)
    expect(await neues(lea, 1)).not.toHaveProperty(feld)
    expect(await neues(noah, 1)).not.toHaveProperty(feld)
  },
)

test('a search finds words whatever their accents, newest first, and only in this chat', async () => {
  const { lea, weg } = zweiReden()
  await lea('POST', weg, { text: 'Im Café am See?' })
  await lea('POST', weg, { text: 'Das CAFE ist zu.' })
  const finden = async (q: string) =>
    (await lea('GET', `${weg}/suche?q=${encodeURIComponent(q)}`)).daten.treffer.map(
      ({ text }: Nachricht) => text,
    )
  expect(await finden('cafe')).toEqual(['Das CAFE ist zu.', 'Im Café am See?'])
  expect(await finden('Markt')).toEqual([])
  const umfrage = { art: 'umfrage', frage: 'Wohin?', antworten: ['Märkte', 'See'], dauer_stunden: 24 }
  await lea('POST', `${weg}/beilage`, umfrage)
  expect(await finden('markt')).toHaveLength(1)
})

test('a stranger neither reads a chat nor writes into it', async () => {
  const { mia, weg } = zweiReden()
  expect((await mia('GET', weg)).status).toBe(404)
  expect((await mia('POST', weg, { text: 'Hallo?' })).status).toBe(404)
  expect((await mia('GET', '/me/chats/constructor')).status).toBe(404)
})

test.each([
  ['', 400],
  ['   ', 400],
  ['x'.repeat(65_537), 400],
  ['x'.repeat(65_536), 200],
])('a text of %# is answered with %i', async (text, status) => {
  const { lea, weg } = zweiReden()
  expect((await lea('POST', weg, { text })).status).toBe(status)
})
