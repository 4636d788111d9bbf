import sharp from 'sharp'
import type { Nachricht } from '../../../src/chats/typen'
import { app } from '../../app/app'
import { probe } from '../../probe'
import { uhrStellen } from '../../uhr'

afterEach(() => uhrStellen(0))

async function foto(text = '') {
  const bild = sharp({ create: { width: 40, height: 30, channels: 3, background: '#4488aa' } })
  const form = new FormData()
  form.append('datei', new Blob([new Uint8Array(await bild.png().toBuffer())]), 'foto.jpg')
  form.append('text', text)
  return form
}

/** Lea has sent Noah words and a photo. */
async function belaestigt() {
  const hier = probe()
  hier.gespraech(['lea', 'noah'], 'Hoi')
  const [lea, noah] = [hier.als('lea'), hier.als('noah')]
  const { medium } = (await lea('POST', '/me/chats/lea-noah/medium', await foto('Schau!'))).daten
  uhrStellen(7000)
  const gemeldet = () => Object.entries(hier.zustand.chats.meldungen)[0] ?? []
  return { ...hier, lea, noah, medium, gemeldet }
}

test('whom one knows from a group alone is reported with what they wrote there', async () => {
  const { als, chat, gemeldet } = await belaestigt()
  chat(['mia', 'noah', 'lea'], { id: 'k_7', art: 'gruppe' })
  await als('mia')('POST', '/me/raumchats/k_7/senden', { text: 'Du Esel' })
  await als('noah')('POST', '/me/melden', { user_id: 'mia', grund: 'belaestigung' })
  expect(gemeldet()[1]?.belege.map(({ worte }) => worte)).toEqual(['Du Esel'])
})

test('the same report within minutes comes from a second tap, and counts once', async () => {
  const { als, noah, medium, zustand } = await belaestigt()
  const melden = (grund: string) => noah('POST', `/me/chatmedien/${medium.id}/melden`, { grund })
  for (const grund of ['intimbild', 'intimbild', 'belaestigung'])
    expect((await melden(grund)).status).toBe(200)
  expect(Object.values(zustand.chats.meldungen).map(({ grund }) => grund)).toEqual([
    'intimbild',
    'belaestigung',
  ])
  await als('lea')('POST', '/me/melden', { user_id: 'noah', grund: 'belaestigung' })
  uhrStellen(3600_000)
  await als('lea')('POST', '/me/melden', { user_id: 'noah', grund: 'belaestigung' })
  expect(Object.keys(zustand.chats.meldungen)).toHaveLength(4)
})

test.each([
  [
    'a picture',
    (id: string) => [`/me/chatmedien/${id}/melden`, { grund: 'intimbild' }],
    ['📷 Foto · Schau!'],
  ],
  ['a person', () => ['/me/melden', { user_id: 'lea', grund: 'belaestigung' }], ['Hoi', '📷 Foto · Schau!']],
] as const)('a report of %s keeps what it is about until it is closed', async (_, ruf, worte) => {
  const { lea, noah, medium, gemeldet, lager } = await belaestigt()
  const [weg, koerper] = ruf(medium.id)
  expect((await noah('POST', weg as string, koerper)).status).toBe(200)

  const [nachricht] = (await lea('GET', '/me/chats/lea-noah')).daten.nachrichten.slice(-1)
  await lea('DELETE', `/me/nachrichten/${nachricht.id}?fuer=alle`)
  uhrStellen(31 * 24 * 3600_000)
  expect((await noah('GET', medium.url)).status).toBe(404)

  const [id, meldung] = gemeldet()
  expect(meldung?.belege.map((beleg) => beleg.worte)).toEqual(worte)
  const datei = meldung?.belege.at(-1)?.datei ?? ''
  expect(lager.dateien.lesen(datei)?.length).toBeGreaterThan(100)

  const kopf = { Origin: 'http://localhost' }
  await app(lager).request(`/dev/meldungen/${id}`, { method: 'POST', headers: kopf })
  expect(gemeldet()).toEqual([])
  expect(lager.dateien.lesen(datei)).toBeUndefined()
})

test('what is taken down goes wherever it was passed on, though the one that was reported is deleted by then', async () => {
  const { als, lea, noah, medium, gemeldet, lager, gespraech } = await belaestigt()
  gespraech(['lea', 'mia'], 'Hoi')
  const [nachricht] = (await lea('GET', '/me/chats/lea-noah')).daten.nachrichten.slice(-1)
  const ziele = [{ art: 'direkt', id: 'lea-mia' }]
  expect((await lea('POST', `/me/nachrichten/${nachricht.id}/weiterleiten`, { ziele })).daten.ok).toBe(1)
  await lea('POST', '/me/chats/lea-mia/medium', await foto('Ein anderes'))
  uhrStellen(20_000)
  const sichtbar = async () =>
    (await als('mia')('GET', '/me/chats/lea-mia')).daten.nachrichten.flatMap((eine: Nachricht) =>
      eine.medium ? [eine.medium.sichtbar !== false] : [],
    )
  expect(await sichtbar()).toEqual([true, true])

  await noah('POST', `/me/chatmedien/${medium.id}/melden`, { grund: 'intimbild' })
  await lea('DELETE', `/me/nachrichten/${nachricht.id}?fuer=alle`)
  const kopf = { Origin: 'http://localhost' }
  await app(lager).request(`/dev/meldungen/${gemeldet()[0]}/entfernen`, { method: 'POST', headers: kopf })
  expect(await sichtbar()).toEqual([false, true])
})
