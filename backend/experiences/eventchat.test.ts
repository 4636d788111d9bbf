import sharp from 'sharp'
import { vereinen } from '../auth/konto/vereinen'
import { TAG } from '../bremsen'
import { meineDaten } from '../profile/ausfuhr/meineDaten'
import { uhrStellen } from '../uhr'
import { geplant } from './geplant'

// Noon, when no night holds anything back.
beforeEach(() => uhrStellen(Date.parse('2027-06-01T10:00:00Z') - Date.now()))
afterEach(() => uhrStellen(0))

/** Anna has said her name, Ben has not. */
async function beisammen(eines = {}) {
  const alle = geplant({ plaetze: 5, ...eines })
  await alle.mitmachen('anna', { zeigen: true })
  await alle.mitmachen('ben')
  const lesen = async (wer: string) => (await alle.als(wer)('GET', '/me/erlebnisse/see/chat')).daten
  return { ...alle, lesen, schreiben: (wer: string, text: string) => alle.tun(wer, 'chat', { text }) }
}

test('those who take part talk, react and report, and others find nothing of it', async () => {
  const { lesen, schreiben, tun, als, zustand } = await beisammen()
  const { nachrichten } = (await schreiben('tim', 'Wer bringt den Ball?')).daten
  const [{ id }] = nachrichten
  expect((await tun('anna', 'chat/reaktion', { nachricht_id: id, emoji: '⚽' })).daten.reaktionen_n).toEqual([
    { emoji: '⚽', n: 1, meine: true },
  ])
  expect((await tun('anna', 'chat/melden', { nachricht_id: id, grund: 'betrug', text: '' })).status).toBe(200)
  expect(Object.values(zustand.chats.meldungen)).toMatchObject([{ von: 'anna', ueber: 'tim', chat: 'e_see' }])
  expect((await lesen('anna')).nachrichten).toMatchObject([{ name: 'Tim', text: 'Wer bringt den Ball?' }])
  for (const [was, inhalt] of [
    ['chat', { text: 'Hallo' }],
    ['chat/reaktion', { nachricht_id: id, emoji: '⚽' }],
  ] as const)
    expect((await tun('cleo', was, inhalt)).status).toBe(404)
  // What tells for hours where somebody is, and what nobody can look into first, stays out.
  expect((await tun('anna', 'chat/beilage', { art: 'ort', lat: 47, lon: 8 })).status).toBe(400)
  expect((await tun('anna', 'chat/dokument')).status).toBe(404)
  const daten = Object.values(zustand.mitteilungen).find(({ an }) => an === 'anna')?.daten
  expect(daten).toMatchObject({ art: 'raum_chat', erlebnis_id: 'see' })
  expect((await als('anna')('GET', '/me/erlebnisse/see')).daten.chat).toBe(true)
  expect((await als('cleo')('GET', '/me/erlebnisse/see')).daten.chat).toBe(false)
})

test('photos and stickers come into the talk, and nobody else gets to them', async () => {
  const { lesen, tun, als, spaeter } = await beisammen()
  const bild = sharp({ create: { width: 64, height: 48, channels: 3, background: '#336699' } })
  const form = new FormData()
  form.append('datei', new Blob([new Uint8Array(await bild.jpeg().toBuffer())]), 'foto.jpg')
  expect((await tun('anna', 'chat/medium', form)).daten.nachrichten).toHaveLength(1)
  const { nachrichten } = (await tun('tim', 'chat/beilage', { art: 'sticker', sticker: 'prost' })).daten
  expect(nachrichten).toHaveLength(2)
  spaeter(60_000)
  const { medium } = (await lesen('ben')).nachrichten[0]
  expect(medium).toMatchObject({ art: 'foto', status: 'approved' })
  expect((await als('ben')('GET', `/me/chatmedien/${medium.id}/datei?v=unscharf`)).status).toBe(200)
  expect((await als('cleo')('GET', `/me/chatmedien/${medium.id}/datei?v=unscharf`)).status).toBe(404)
})

test('who keeps their name to themselves has one alias, and no call or notice tells the others who it is', async () => {
  const { lesen, schreiben, tun, als, lager, zustand } = await beisammen()
  await schreiben('ben', 'Ich bringe Kuchen')
  const [{ name, anonym, wer }] = (await lesen('anna')).nachrichten
  expect({ anonym, wer }).toEqual({ anonym: true })
  expect((await lesen('ben')).ich.name).toBe(name)
  const weiss = []
  for await (const [datei, inhalt] of meineDaten(lager, 'anna')) weiss.push(datei, String(inhalt))
  for (const weg of [
    '/me/erlebnisse/see',
    '/me/posteingang',
    '/me/freunde/suche?q=Ben',
    '/me/push/neue?seit=1',
  ])
    weiss.push(JSON.stringify((await als('anna')('GET', weg)).daten))
  expect(weiss.join()).toContain(name)
  expect(weiss.join()).not.toMatch(/\bben\b/i)
  // A block must not tell it either.
  await als('anna')('POST', '/me/blockieren/ben')
  expect(Object.values(zustand.mitteilungen).filter(({ an }) => an === 'anna')).toHaveLength(1)

  await tun('ben', 'zeigen', { an: true }, 'PUT')
  expect((await lesen('tim')).nachrichten).toMatchObject([{ name: 'Ben', text: 'Ich bringe Kuchen' }])
})

test.each<[string, (alle: Awaited<ReturnType<typeof beisammen>>) => unknown]>([
  ['leaves', ({ tun }) => tun('anna', 'verlassen')],
  ['blocks the host', ({ als }) => als('anna')('POST', '/me/blockieren/tim')],
  [
    'blocks the host long after',
    ({ als, spaeter }) => spaeter(9 * TAG) ?? als('anna')('POST', '/me/blockieren/tim'),
  ],
  [
    'leaves a call-off behind',
    async ({ tun }) => [await tun('tim', 'absagen'), await tun('anna', 'verlassen')],
  ],
])('who %s loses sight of the talk, and the others keep their words', async (_, gehen) => {
  const alle = await beisammen()
  await alle.schreiben('anna', 'Bis bald')
  await gehen(alle)
  expect((await alle.als('anna')('GET', '/me/erlebnisse/see/chat')).status).toBe(404)
  expect((await alle.als('anna')('GET', '/me/posteingang')).daten.chats).toEqual([])
  expect((await alle.lesen('ben')).nachrichten).toMatchObject([{ name: 'Anna', text: 'Bis bald' }])
})

type Ruf = Awaited<ReturnType<typeof beisammen>>['als']

test.each<[string, object, (als: Ruf) => unknown, boolean]>([
  [
    'with whom the host has ended it',
    { nurGeladene: true },
    (als) => als('tim')('DELETE', '/me/freundschaften/anna'),
    true,
  ],
  [
    'whom the host has sent out of the room',
    { runde: 'k_9' },
    (als) => als('tim')('POST', '/me/kunden-raeume/9/entfernen', { user_id: 'anna' }),
    true,
  ],
  ['who has asked for deletion', {}, (als) => als('anna')('POST', '/me/loeschung', {}), true],
  [
    'with whom the host ends it afterwards',
    { nurGeladene: true },
    (als) => als('tim')('DELETE', '/me/freundschaften/anna'),
    false,
  ],
  ['whom the host blocks after its end', {}, (als) => als('tim')('POST', '/me/blockieren/anna'), false],
])(
  '%s is out of the talk, the places and the album, and still has their way home',
  async (_, eines, trennen, unterwegs) => {
    const eingeladen = { anna: { von: ['tim'] }, ben: { von: ['tim'] } }
    const { als, chat, tun, mitmachen, spaeter, zustand } = geplant({
      art: 'tour',
      plaetze: 5,
      eingeladen,
      ...eines,
    })
    chat(['tim', 'anna', 'ben'], { id: 'k_9', art: 'gruppe', raum: 'wandern' })
    for (const wer of ['anna', 'ben']) {
      zustand.friends.freundschaften[wer] = { von: 'tim', an: wer, gefragt: 1, seit: 1, eng: [] }
      await mitmachen(wer)
    }
    await tun('anna', 'checkin', { an: true }, 'PUT')
    spaeter(3 * TAG + (unterwegs ? 1 : 4) * 3600_000)
    const sieht = async () => [
      (await als('anna')('GET', '/me/erlebnisse/see/chat')).status === 200,
      (await als('anna')('GET', '/me/erlebnisse/see/live')).daten.aktiv === true,
      (await als('anna')('GET', '/me/erlebnisse/see/album')).daten.offen === true,
    ]
    expect(await sieht()).toEqual([true, unterwegs, true])
    await trennen(als)
    spaeter(1000)
    expect(zustand.chats.chats.e_see?.leute).toEqual(['tim', 'ben'])
    expect(await sieht()).toEqual([false, false, false])
    expect((await als('ben')('GET', '/me/erlebnisse/see/chat')).status).toBe(200)
    expect((await tun('anna', 'angekommen')).status).toBe(200)
  },
)

test('a host who leaves us takes neither the talk nor the day from the others', async () => {
  const { als, lesen, schreiben, spaeter, zustand } = await beisammen()
  await schreiben('anna', 'Schön war’s')
  spaeter(4 * TAG)
  await als('tim')('POST', '/me/loeschung', {})
  spaeter(60 * TAG)
  expect(zustand.mitglieder.tim).toBeUndefined()
  expect((await lesen('ben')).nachrichten).toMatchObject([{ text: 'Schön war’s' }])
  expect((await als('anna')('GET', '/me/erlebnisse/see')).daten.gastgeber).toBe('Gelöschtes Konto')
  expect((await als('cleo')('GET', '/me/erlebnisse/see')).status).toBe(404)
})

test('after a block no notice tells any more of what the other has planned', async () => {
  const { als, spaeter, gehoert } = await beisammen()
  spaeter(4 * TAG)
  expect(gehoert('anna')).toContain('wie_wars')
  await als('tim')('POST', '/me/blockieren/anna')
  expect(gehoert('anna')).toEqual([])
  expect(gehoert('ben')).toContain('wie_wars')
})

test('of two accounts made one, a ride tells nobody whom the alias of the other meant', async () => {
  const { als, tun, lager, mitglied } = await beisammen()
  await tun('ben', 'mitfahrt', { art: 'biete', abfahrt: 'Wil', plaetze: 2 }, 'PUT')
  const fahrten = async () => (await als('tim')('GET', '/me/erlebnisse/see')).daten.mitfahrt
  expect(await fahrten()).toHaveLength(1)
  vereinen(lager, mitglied('anna'), mitglied('ben'))
  expect(await fahrten()).toEqual([])
})
