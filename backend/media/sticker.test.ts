import type { ChatStickerKatalog } from '../../src/media/typen'
import { probe } from '../probe'

/** Lea, who has an avatar, talks with Noah and with Mia. */
function dreiReden() {
  const { als, chat, zustand } = probe()
  chat(['lea', 'noah'])
  chat(['lea', 'mia'])
  zustand.media.avatare.lea = 'avatar-0'
  return als
}

const WEG = '/me/chats/lea-noah/beilage'

test('a sticker reaches the other side, its strip needs no token', async () => {
  const als = dreiReden()
  const { sticker = [] }: ChatStickerKatalog = (await als('lea')('GET', '/me/chat-sticker')).daten
  for (const { id, bild } of sticker) {
    expect([id, (await als()('GET', bild)).status]).toEqual([id, 200])
  }
  const [erster] = sticker
  await als('lea')('POST', WEG, { art: 'sticker', sticker: erster?.id })
  const { nachrichten } = (await als('noah')('GET', '/me/chats/lea-noah')).daten
  expect(nachrichten.at(-1)).toMatchObject({
    von_mir: false,
    beilage: { id: erster?.id, bild: erster?.bild },
  })
})

test('an avatar moves for those who have one, and shows to members alone', async () => {
  const als = dreiReden()
  const auswahl = { art: 'sticker', sticker: 'avatar', bewegung: 'winken' }
  const { beilage } = (await als('lea')('POST', WEG, auswahl)).daten
  expect(beilage).toMatchObject({ avatar: true, bewegung: 'winken' })
  expect((await als('noah')('GET', beilage.bild)).status).toBe(200)
  expect((await als()('GET', beilage.bild)).status).toBe(403)
  expect((await als('mia')('POST', '/me/chats/lea-mia/beilage', auswahl)).status).toBe(404)
})

test('who is blocked sees the avatar no more, and no cache shows it to another session', async () => {
  const als = dreiReden()
  const bild = '/profile/lea/avatar/avatar-0'
  expect((await als('noah')('GET', bild)).koepfe.get('Vary')).toContain('Authorization')
  await als('lea')('POST', '/me/blockieren/noah')
  expect((await als('noah')('GET', bild)).status).toBe(404)
  expect((await als('mia')('GET', bild)).status).toBe(200)
})

test.each([
  ['lea', { art: 'sticker', sticker: 'constructor' }, 404],
  ['lea', { art: 'sticker', sticker: 'avatar', bewegung: 'fliegen' }, 400],
  ['lea', { art: 'ort', sticker: 'prost' }, 400],
  ['mia', { art: 'sticker', sticker: 'prost' }, 404],
])('%s sends %p: %i', async (wer, auswahl, status) => {
  expect((await dreiReden()(wer)('POST', WEG, auswahl)).status).toBe(status)
})

test('nobody sends stickers over a connection that is over', async () => {
  const als = dreiReden()
  await als('noah')('DELETE', WEG.replace('/chats/', '/matches/').replace('/beilage', ''))
  expect((await als('lea')('POST', WEG, { art: 'sticker', sticker: 'prost' })).status).toBe(403)
})
