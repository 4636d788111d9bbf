import type { Nachricht, VerlaufNeues } from '../../src/chats/typen'
import { probe } from '../probe'

function zweiReden() {
  const { als, zustand } = probe()
  const [lea, noah, mia] = [als('lea'), als('noah'), als('mia')]
  const weg = '/me/chats/lea-noah'
  const neues = async (wer: typeof lea, nach: number, stand = 0): Promise<VerlaufNeues> =>
    (await wer('GET', `${weg}?nach=${nach}&stand=${stand}`)).daten
  return { lea, noah, mia, weg, neues, zustand }
}

test('ticks move as the other side loads, and a poll brings only what is new', async () => {
  const { lea, noah, weg, neues } = zweiReden()
  const gesendet: Nachricht = (await lea('POST', weg, { text: ' Hoi ' })).daten
  expect(gesendet).toMatchObject({ text: 'Hoi', von_mir: true, status: 'gesendet' })

  const beiLea = await neues(lea, Number(gesendet.id))
  expect(beiLea.nachrichten).toEqual([])
  const beiNoah = await neues(noah, Number(gesendet.id) - 1)
  expect(beiNoah.nachrichten.map(({ text, von_mir }) => [text, von_mir])).toEqual([['Hoi', false]])
  expect((await neues(lea, Number(gesendet.id), beiLea.stand)).haken).toEqual({ [gesendet.id]: 'gelesen' })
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
