import { probe } from '../../probe'
import type { Anfrage } from '../typen'

/** Samuel, whom Lea does not know, would like to write to her. */
function gefragt(mit: Partial<Anfrage> = {}) {
  const { als, anfrage, chat } = probe()
  anfrage('samuel', 'lea', { id: 'a1', ...mit })
  const [lea, samuel, noah] = [als('lea'), als('samuel'), als('noah')]
  return { lea, samuel, noah, anfrage, chat, weg: '/me/chats/anf_a1' }
}

test('one message travels with a request; the answer makes a chat of both', async () => {
  const { lea, samuel, weg } = gefragt()
  expect((await samuel('GET', weg)).daten).toMatchObject({
    anfrage: { an_mich: false, erste_nachricht_frei: true },
    kann_schreiben: true,
  })
  expect((await samuel('POST', weg, { text: 'Grüezi' })).daten.id).toBe('anf_a1')
  expect((await samuel('POST', weg, { text: 'Und noch etwas' })).status).toBe(403)
  expect((await samuel('GET', weg)).daten).toMatchObject({ kann_schreiben: false })

  expect((await lea('GET', weg)).daten).toMatchObject({
    nachrichten: [{ text: 'Grüezi', von_mir: false }],
    anfrage: { an_mich: true },
    kann_schreiben: true,
  })
  expect((await lea('GET', `${weg}/suche?q=gruezi`)).daten.treffer).toMatchObject([{ text: 'Grüezi' }])
  expect((await lea('GET', `${weg}/suche?q=Hoi`)).daten.treffer).toEqual([])
  await lea('POST', weg, { text: 'Hoi Samuel' })
  const { match_id } = (await samuel('GET', weg)).daten
  const { nachrichten } = (await samuel('GET', `/me/chats/${match_id}`)).daten
  expect(nachrichten.map(({ text }: { text: string }) => text)).toEqual(['Grüezi', 'Hoi Samuel'])
})

test('only the one who was asked decides, and a refusal stays between them and the back end', async () => {
  const { lea, samuel, noah, weg } = gefragt({ text: 'Grüezi' })
  const ablehnen = '/me/direkt-anfrage/a1/ablehnen'
  expect((await samuel('POST', '/me/direkt-anfrage/a1/annehmen')).status).toBe(403)
  expect((await noah('POST', ablehnen)).status).toBe(404)
  expect((await noah('GET', weg)).status).toBe(404)

  expect((await lea('POST', ablehnen)).status).toBe(200)
  expect((await lea('GET', weg)).status).toBe(404)
  expect((await samuel('GET', weg)).daten).toMatchObject({
    anfrage: { an_mich: false },
    kann_schreiben: false,
  })
})

test('two who asked each other share one chat after one yes', async () => {
  const { lea, samuel, anfrage } = gefragt({ text: 'Grüezi' })
  anfrage('lea', 'samuel', { id: 'a2' })
  const annehmen = async (wer: typeof lea, id: string) =>
    (await wer('POST', `/me/direkt-anfrage/${id}/annehmen`)).daten.match_id
  const chat = await annehmen(lea, 'a1')
  expect(await annehmen(lea, 'a1')).toBe(chat)
  expect(await annehmen(samuel, 'a2')).toBe(chat)
})

test('who asked from a room stays known from there, also when the other simply writes to them', async () => {
  const raum = 'k_wandern'
  const { lea, samuel, chat } = gefragt({ raum })
  chat(['samuel', 'lea'], { id: raum, art: 'gruppe', raum: 'wandern' })
  await lea('POST', '/me/direkt-anfrage', { raum, user_id: 'samuel', text: 'Hoi Samuel' })
  for (const wer of [lea, samuel]) {
    const { chats } = (await wer('GET', '/me/posteingang')).daten
    expect(chats).toContainEqual(
      expect.objectContaining({ typ: 'match', herkunft: expect.objectContaining({ raum }) }),
    )
  }
})

test('a block ends requests and chats for both', async () => {
  const { lea, samuel, noah, chat, weg } = gefragt()
  chat(['lea', 'noah'])
  expect((await lea('POST', '/me/blockieren/samuel')).status).toBe(200)
  for (const einer of [lea, samuel]) expect((await einer('GET', weg)).status).toBe(404)

  expect((await noah('POST', '/me/blockieren/lea')).status).toBe(200)
  expect((await lea('POST', '/me/chats/lea-noah', { text: 'Hallo?' })).status).toBe(404)
})

test.each([
  ['samuel', 'betrug', 200],
  ['samuel', 'langweilig', 400],
  ['niemand', 'betrug', 404],
  ['lea', 'betrug', 400],
])('reporting %s for "%s" answers %i', async (user_id, grund, status) => {
  const { lea } = gefragt()
  expect((await lea('POST', '/me/melden', { user_id, grund, text: 'x' })).status).toBe(status)
})
