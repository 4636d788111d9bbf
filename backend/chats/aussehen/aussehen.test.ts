import sharp from 'sharp'
import { PRUEFUNG_MS } from '../../media/chatmedien/pruefung'
import { probe } from '../../probe'
import { uhrStellen } from '../../uhr'
import { doppelteVereinen } from '../posteingang/doppelte'

const CHAT = '/me/chat-aussehen?chat=lea-noah'

async function foto(background = '#4488aa'): Promise<FormData> {
  const inhalt = await sharp({ create: { width: 60, height: 90, channels: 3, background } })
    .jpeg()
    .toBuffer()
  const form = new FormData()
  form.append('datei', new File([new Uint8Array(inhalt)], 'see.jpg', { type: 'image/jpeg' }))
  return form
}

function anfang() {
  const { als, chat, mitglied, lager } = probe()
  chat(['lea', 'noah'])
  chat(['lea', 'mia', 'noah'], { id: 'k_7', art: 'gruppe', name: 'Wandern' })
  const [lea, noah] = [als('lea'), als('noah')]
  const alle = async () => (await lea('GET', '/me/darstellung')).daten
  const einer = async (ruf = lea) => (await ruf('GET', CHAT)).daten
  const setzen = async (felder: object) => (await lea('PUT', '/me/darstellung', felder)).status
  const chatSetzen = async (felder: object, key = 'lea-noah') =>
    (await lea('PUT', '/me/chat-aussehen', { chat: key, ...felder })).status
  return { als, lea, noah, chat, mitglied, alle, einer, setzen, chatSetzen, lager }
}

afterEach(() => uhrStellen(0))

test('a chat takes what holds for all, until it has its own; nobody else sees any of it', async () => {
  const { noah, einer, setzen, chatSetzen } = anfang()
  await setzen({ blase: 'ozean', hintergrund: 'meer' })
  expect(await einer()).toMatchObject({ farbe: '', hintergrund: '' })
  const { wirksam: wieAlle } = await einer()
  expect(wieAlle.hintergrund_werte).toHaveLength(2)

  await chatSetzen({ farbe: '#FFEE00', hintergrund: '' })
  const { farbe, wirksam } = await einer()
  expect(farbe).toBe('#ffee00')
  expect(wirksam).toEqual({ ...wieAlle, blase_wert: '#ffee00', blase_schrift: '#1b1024' })
  expect((await einer(noah)).wirksam).toEqual({})

  await chatSetzen({ farbe: '', hintergrund: '' })
  expect((await einer()).wirksam).toEqual(wieAlle)
})

test('a photo shows once it was looked at, to its member alone, until a colour is chosen', async () => {
  const { lea, noah, alle, einer, setzen, chatSetzen, lager } = anfang()
  await setzen({ hintergrund: 'abend' })
  const vorher = (await alle()).wirksam
  await lea('POST', '/me/darstellung/bild', await foto())
  const { wirksam, einstellung, pruefung } = await alle()
  expect([wirksam, pruefung]).toEqual([vorher, 'review'])
  const weg = `/me/darstellung/bild/${einstellung.bild}`
  expect((await lea('GET', weg)).status).toBe(404)

  uhrStellen(PRUEFUNG_MS)
  expect((await alle()).wirksam).toMatchObject({ bild_url: weg })
  expect([(await lea('GET', weg)).status, (await noah('GET', weg)).status]).toEqual([200, 404])

  // Another change sends the photo along as the background, and a chat's own background covers it.
  await setzen({ blase: 'minze', hintergrund: 'foto' })
  await chatSetzen({ farbe: '', hintergrund: 'sand' })
  expect((await einer()).wirksam.bild_url).toBeUndefined()
  expect((await alle()).wirksam.bild_url).toBe(weg)

  await setzen({ hintergrund: 'abend' })
  expect((await alle()).wirksam.hintergrund_werte).toEqual(vorher.hintergrund_werte)
  expect(lager.dateien.lesen(einstellung.bild)).toBeUndefined()
})

test('a refused photo never shows, and the member reads why', async () => {
  const { lea, einer } = anfang()
  await lea('POST', '/me/darstellung/bild?chat=lea-noah', await foto('#f00000'))
  expect(await einer()).toMatchObject({ hintergrund: 'foto', pruefung: 'review', hinweis: '' })
  uhrStellen(PRUEFUNG_MS)
  const { hinweis, ...rest } = await einer()
  expect(rest).toMatchObject({ bild: '', hintergrund: '', pruefung: '', wirksam: {} })
  expect(hinweis).toContain('Regeln')
  await lea('DELETE', '/me/darstellung/bild?chat=lea-noah')
  expect((await einer()).hinweis).toBe('')
})

test('only what is on offer is kept, and only for chats that the member is in', async () => {
  const { als, alle, setzen, chatSetzen } = anfang()
  const vorher = await alle()
  const angebote = [
    { modus: 'bunt' },
    { akzent: '#123456' },
    { blase: '#12345' },
    { blase: 'violett', hintergrund: 'url(x)' },
    { schrift: 7 },
  ]
  for (const felder of angebote) expect(await setzen(felder)).toBe(400)
  expect(await alle()).toEqual(vorher)

  expect(await chatSetzen({ farbe: 'minze' }, 'g:k_7')).toBe(200)
  expect(await chatSetzen({ farbe: 'minze' }, 'k_7')).toBe(404)
  expect((await als('mia')('GET', CHAT)).status).toBe(404)
  expect((await als('mia')('POST', '/me/darstellung/bild?chat=lea-noah', await foto())).status).toBe(404)
})

test('what was chosen for a chat moves on as it becomes one with another, and goes as the member ends it', async () => {
  const { lea, chat, mitglied, einer, lager } = anfang()
  const { id } = chat(['lea', 'noah'], { id: 'zweiter' })
  const { bild } = (await lea('POST', `/me/darstellung/bild?chat=${id}`, await foto())).daten
  doppelteVereinen(lager.zustand, mitglied('lea'))
  expect((await einer()).bild).toBe(bild)

  await lea('DELETE', '/me/matches/lea-noah')
  await lea('GET', '/me')
  expect(lager.zustand.aussehen.lea?.chats).toEqual({})
  expect(lager.dateien.lesen(bild)).toBeUndefined()
})
