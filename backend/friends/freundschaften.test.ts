import type { Freundschaften } from '../../src/friends/typen'
import { probe } from '../probe'

type Ruf = ReturnType<ReturnType<typeof probe>['als']>

const stand = async (ruf: Ruf, wer: string) =>
  (await ruf('GET', `/me/freundschaften/${wer}/stand`)).daten.status
const liste = async (ruf: Ruf): Promise<Freundschaften> => (await ruf('GET', '/me/freundschaften')).daten
const fragen = (ruf: Ruf, user_id: string) => ruf('POST', '/me/freundschaften/anfrage', { user_id })

function zwei() {
  const hier = probe()
  return { ...hier, lea: hier.als('lea'), mia: hier.als('mia') }
}

async function freunde() {
  const hier = zwei()
  await fragen(hier.lea, 'mia')
  await hier.mia('POST', '/me/freundschaften/lea/annehmen')
  return hier
}

test('one asks, the other accepts: both are friends, and write in one chat', async () => {
  const { lea, mia } = zwei()
  expect((await fragen(lea, 'mia')).daten).toEqual({ status: 'angefragt' })
  expect([await stand(lea, 'mia'), await stand(mia, 'lea')]).toEqual(['angefragt', 'an_mich'])
  // Nobody accepts for somebody else.
  expect((await lea('POST', '/me/freundschaften/mia/annehmen')).status).toBe(404)
  expect((await lea('POST', '/me/freundschaften/mia/chat')).status).toBe(404)

  await mia('POST', '/me/freundschaften/lea/annehmen')
  expect((await liste(lea)).freunde).toMatchObject([{ user_id: 'mia', eng: false }])
  const leas = await lea('POST', '/me/freundschaften/mia/chat')
  expect((await mia('POST', '/me/freundschaften/lea/chat')).daten).toEqual(leas.daten)
})

test('asking somebody who has already asked makes a friendship', async () => {
  const { lea, mia } = zwei()
  await fragen(lea, 'mia')
  expect((await fragen(mia, 'lea')).daten).toEqual({ status: 'freunde' })
  expect(await stand(lea, 'mia')).toBe('freunde')
})

test.each([
  ['declined', 'mia', 'POST', '/me/freundschaften/lea/ablehnen'],
  ['taken back', 'lea', 'DELETE', '/me/freundschaften/mia'],
])('a request that is %s is gone for both', async (_, wer, method, weg) => {
  const { als, lea, mia } = zwei()
  await fragen(lea, 'mia')
  await als(wer)(method, weg)
  expect([await stand(lea, 'mia'), await stand(mia, 'lea')]).toEqual(['keins', 'keins'])
  expect((await mia('POST', '/me/freundschaften/lea/annehmen')).status).toBe(404)
})

test("with the friendship ends what hung on it: the star, and writing in the friends' chat", async () => {
  const { lea, mia } = await freunde()
  await lea('PUT', '/me/stories/enge-freunde', { user_ids: ['mia', 'noah'] })
  expect([(await liste(lea)).freunde[0]?.eng, (await liste(mia)).freunde[0]?.eng]).toEqual([true, false])
  const { match_id } = (await lea('POST', '/me/freundschaften/mia/chat')).daten
  const weg = `/me/chats/${match_id}`
  await lea('POST', weg, { text: 'Hoi' })
  expect((await mia('GET', '/me/freundschaften/lea/stand')).daten).toMatchObject({ chat_endet: true })

  await mia('DELETE', '/me/freundschaften/lea')
  expect((await lea('POST', weg, { text: 'Noch da?' })).status).toBe(403)
  // Also for who has it open, and loads no more than the news.
  for (const frage of ['', '?nach=1&stand=1']) {
    expect((await mia('GET', weg + frage)).daten).toMatchObject({ beendet: true, kann_schreiben: false })
  }

  await fragen(mia, 'lea')
  await lea('POST', '/me/freundschaften/mia/annehmen')
  expect((await lea('POST', weg, { text: 'Schön!' })).status).toBe(200)
  expect((await liste(lea)).freunde[0]?.eng).toBe(false)
})

test('a chat that began as a match goes on without the friendship', async () => {
  const { chat, lea, mia } = await freunde()
  chat(['lea', 'mia'], { art: 'match' })
  await mia('DELETE', '/me/freundschaften/lea')
  expect((await lea('POST', '/me/chats/lea-mia', { text: 'Hoi' })).status).toBe(200)
})

test.each(['/me/blockieren/lea', '/me/freundschaften/lea/blockieren'])(
  'after %s neither finds the other anywhere',
  async (weg) => {
    const { mitglied, chat, lea, mia } = await freunde()
    mitglied('mia').benutzername = 'mia'
    mitglied('lea').benutzername = 'lea'
    chat(['lea', 'mia', 'noah'], { id: 'wandern', art: 'thema', raum: 'wandern' })
    await mia('POST', weg)
    for (const [wer, andere] of [
      [lea, 'mia'],
      [mia, 'lea'],
    ] as const) {
      expect((await liste(wer)).freunde).toEqual([])
      expect((await wer('POST', '/me/kontakte/finden', { q: `@${andere}` })).daten.personen).toEqual([])
      const { vorschlaege } = (await wer('GET', '/me/freundschaften/vorschlaege')).daten
      expect(vorschlaege.map(({ user_id }: { user_id: string }) => user_id)).toEqual(['noah'])
      expect((await wer('GET', `/me/kontakt/${andere}`)).status).toBe(404)
      expect((await fragen(wer, andere)).status).toBe(404)
    }
  },
)

test('requests to many: each is told what became of it, and the day has an end', async () => {
  const { als, mitglied, lea } = zwei()
  const viele = Array.from({ length: 52 }, (_, i) => mitglied(`m${i}`).id)
  await fragen(als('m0'), 'lea')
  const { daten } = await lea('POST', '/me/freundschaften/anfragen-alle', {
    user_ids: [...viele, 'niemand', 'constructor'],
  })
  expect(daten).toMatchObject({ angefragt: 50, begrenzt: true, max_pro_tag: 50 })
  expect(daten.ergebnis).toMatchObject({
    m0: 'freunde',
    m1: 'angefragt',
    m51: 'begrenzt',
    niemand: 'nicht_gefunden',
    constructor: 'nicht_gefunden',
  })
  expect((await fragen(lea, 'm51')).status).toBe(429)
})

test('suggested are friends of friends and people from open rooms, until they are hidden', async () => {
  const { als, chat, lea, mia } = await freunde()
  await fragen(als('noah'), 'mia')
  await fragen(mia, 'noah')
  chat(['lea', 'luca'], { id: 'wandern', art: 'thema', raum: 'wandern' })
  chat(['lea', 'samuel'], { id: 'gesundheit', art: 'thema', raum: 'gesundheit' })
  const vorschlaege = async () => (await lea('GET', '/me/freundschaften/vorschlaege')).daten.vorschlaege
  expect(await vorschlaege()).toMatchObject([
    { user_id: 'noah', gemeinsame_freunde: 1 },
    { user_id: 'luca', aus_raum: 'thema:wandern', gemeinsame_raeume_n: 1 },
  ])
  await lea('POST', '/me/freundschaften/vorschlaege/noah/ausblenden')
  expect(await vorschlaege()).toMatchObject([{ user_id: 'luca' }])
})

test('whoever takes a request back and asks again is told of once', async () => {
  const { lea, zustand } = zwei()
  for (let i = 0; i < 5; i++) {
    expect((await fragen(lea, 'mia')).daten.status).toBe('angefragt')
    if (i < 4) await lea('DELETE', '/me/freundschaften/mia')
  }
  expect(Object.values(zustand.mitteilungen)).toHaveLength(1)
})
