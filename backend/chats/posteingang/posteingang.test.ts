import type { Posteingang } from '../../../src/chats/zeile/typen'
import { probe } from '../../probe'
import { schreiben } from '../nachricht'

/** Lea talks with Noah, who has written last, and with Mia; three people would like to write to one of them. */
function eingang() {
  const { als, chat, anfrage, zustand } = probe()
  const at = Date.now() - 60_000
  const leaNoah = chat(['lea', 'noah'])
  schreiben(zustand, leaNoah, 'lea', { text: 'Berg oder See?', at })
  schreiben(zustand, leaNoah, 'noah', { text: 'See.', at })
  chat(['lea', 'mia'])
  chat(['noah', 'mia'])
  anfrage('samuel', 'lea', { raum: 'wandern' })
  anfrage('chiara', 'noah', { text: 'Darf ich mitkommen?' })
  anfrage('beat', 'noah', { text: 'Mit Bitcoin verdiene ich viel.', at: 1 })
  chat(['lea', 'luca'], { id: 'wandern', art: 'thema' })
  const laden = async (wer: ReturnType<typeof als>): Promise<Posteingang> =>
    (await wer('GET', '/me/posteingang')).daten
  return { lea: als('lea'), noah: als('noah'), mia: als('mia'), chiara: als('chiara'), laden, zustand }
}

test('a new message raises its row and the count, which the tab bar shares; reading it lowers the count', async () => {
  const { lea, mia, laden } = eingang()
  await lea('GET', '/me/chats/lea-mia')
  const vorher = await laden(lea)
  await mia('POST', '/me/chats/lea-mia', { text: 'Bist du schon da?' })

  const { chats, ungelesen } = await laden(lea)
  expect(chats[0]).toMatchObject({ name: 'Mia', ungelesen: 1, letzte: { text: 'Bist du schon da?' } })
  expect(ungelesen).toBe(vorher.ungelesen + 1)
  expect((await lea('GET', '/me/posteingang/zahl')).daten.ungelesen).toBe(ungelesen)

  await lea('GET', '/me/chats/lea-mia')
  expect((await laden(lea)).ungelesen).toBe(vorher.ungelesen)
})

test('loading the inbox delivers the messages, reading takes the chat', async () => {
  const { lea, noah, laden } = eingang()
  const haken = async () => (await laden(lea)).chats.find(({ name }) => name === 'Noah')?.letzte
  await lea('POST', '/me/chats/lea-noah', { text: 'Morgen um acht?' })
  expect(await haken()).toMatchObject({ status: 'gesendet', gelesen: false })
  await laden(noah)
  expect(await haken()).toMatchObject({ status: 'zugestellt', gelesen: false })
  await noah('GET', '/me/chats/lea-noah')
  expect(await haken()).toMatchObject({ status: 'gelesen', gelesen: true })
})

test('what the member deleted is no last word, and what a block parts shows on neither side', async () => {
  const { lea, noah, laden, zustand } = eingang()
  const namen = async (wer: typeof lea) => (await laden(wer)).chats.map(({ name }) => name)
  const letzte = zustand.chats.chats['lea-noah']?.nachrichten.at(-1)
  if (letzte) letzte.entferntVon.lea = Date.now()
  const zeile = (await laden(lea)).chats.find(({ name }) => name === 'Noah')
  expect(zeile?.letzte?.text).not.toBe(letzte?.text)

  await noah('POST', '/me/blockieren/lea')
  expect(await namen(lea)).not.toContain('Noah')
  expect(await namen(noah)).not.toContain('Lea')
})

test('a message deleted for both stays the last word, without its words', async () => {
  const { lea, laden } = eingang()
  const { id } = (await lea('POST', '/me/chats/lea-noah', { text: 'Samstg?' })).daten
  await lea('DELETE', `/me/nachrichten/${id}?fuer=alle`)
  expect((await laden(lea)).chats[0]).toMatchObject({ name: 'Noah', letzte: { geloescht: true, text: '' } })
})

test('a request is a card to one and a waiting row to the other; accepted, a chat to both', async () => {
  const { lea, noah, chiara, laden } = eingang()
  const anfragen = [...(await laden(lea)).anfragen, ...(await laden(noah)).anfragen]
  expect(anfragen.map(({ name, kontakt, hinweis }) => [name, kontakt, hinweis])).toEqual([
    ['Samuel', false, false],
    ['Chiara', true, false],
    ['Beat', true, true],
  ])
  const zeile = async () => (await laden(chiara)).chats.find(({ name }) => name === 'Noah')
  expect(await zeile()).toMatchObject({ typ: 'anfrage' })

  const { match_id } = (await noah('POST', '/me/direkt-anfrage/chiara-noah/annehmen')).daten
  expect(await zeile()).toMatchObject({ typ: 'freund', chat_id: match_id })
  expect((await laden(noah)).anfragen).toHaveLength(1)
})

test('a muted chat does not count, until its time is over', async () => {
  const { lea, laden, zustand } = eingang()
  const { ungelesen } = await laden(lea)
  const stumm = { schluessel: 'd:lea-noah', stumm: true, dauer: '8h' }
  expect((await lea('POST', '/me/posteingang/stumm', stumm)).status).toBe(200)
  expect((await laden(lea)).ungelesen).toBe(ungelesen - 1)
  const eigenes = zustand.chats.chats['lea-noah']?.je.lea
  if (eigenes) eigenes.stummBis = Date.now() - 1
  expect((await laden(lea)).ungelesen).toBe(ungelesen)
})

test.each([
  ['d:lea-noah', '8h', 200],
  ['r:wandern', 'immer', 200],
  ['d:lea-noah', 'ewig', 404],
  ['d:noah-mia', '8h', 404],
  ['r:constructor', '8h', 404],
  [undefined, '8h', 404],
])('muting %s for %s answers %i', async (schluessel, dauer, status) => {
  const { lea } = eingang()
  expect((await lea('POST', '/me/posteingang/stumm', { schluessel, stumm: true, dauer })).status).toBe(status)
})

test('a request is new until the member has opened it', async () => {
  const { noah, laden } = eingang()
  const neue = async () => (await laden(noah)).anfragen.filter(({ neu }) => neu).map(({ name }) => name)
  expect(await neue()).toEqual(expect.arrayContaining(['Chiara', 'Beat']))
  await noah('GET', '/me/chats/anf_chiara-noah')
  expect(await neue()).toEqual(['Beat'])
})

test('the row of a topic names it and its region as the reader does', async () => {
  const { als, chat, mitglied } = probe()
  mitglied('lea', { konto: { language: 'fr' } })
  chat(['lea', 'luca'], { id: 'thema:velo:Bern', art: 'thema', raum: 'velo', region: 'Bern' })
  const { chats } = (await als('lea')('GET', '/me/posteingang')).daten
  expect(chats).toMatchObject([{ name: 'Vélo', region: 'Berne' }])
})
