import { perNummer } from '../auth/beitritt/perNummer'
import { finden } from '../finden'
import { probe } from '../probe'
import { jetzt, uhrStellen } from '../uhr'

afterEach(() => uhrStellen(0))

const begruesst = async (wer: ReturnType<ReturnType<typeof probe>['als']>): Promise<string[]> =>
  (await wer('GET', '/me/freundschaften/hallo')).daten.hallo.map(
    ({ user_id, rolle }: { user_id: string; rolle: string }) => `${rolle} ${user_id}`,
  )

test.each([
  ['a link of hers', 'wa', 200],
  ['a search, which asks nobody', 'suche', 404],
])('who names Lea as inviter by %s may write to her: %s %i', async (_, kanal, status) => {
  const { als, zustand } = probe()
  const [lea, jonas] = [als('lea'), als('jonas')]
  finden(zustand.mitglieder, 'jonas').einlader = {
    mitglied: 'lea',
    art: 'f',
    kanal,
    freund: false,
    ueberstimmt: null,
    seit: jetzt(),
  }
  const verbunden = status === 200
  expect(await begruesst(jonas)).toEqual(verbunden ? ['einlader lea'] : [])
  expect(await begruesst(lea)).toEqual(verbunden ? ['eingeladen jonas'] : [])

  const chat = await jonas('POST', '/me/freundschaften/lea/chat')
  expect(chat.status).toBe(status)
  if (!verbunden) return
  expect((await lea('POST', '/me/freundschaften/jonas/chat')).daten).toEqual(chat.daten)
  expect(await begruesst(lea)).toEqual([])
})

test('a code out of a search opens no chat, whatever the new member says of it', async () => {
  const { als, mitglied, zustand } = probe()
  mitglied('ruth')
  const { code } = (await als()('GET', '/einladung/suche?q=ruth')).daten.treffer[0]
  const angaben = { vorname: 'Eva', volljaehrig: true, freunde_code: code, einladung_kanal: null }
  const eva = perNummer(zustand, '+41791234567', angaben)
  expect(eva.einlader?.mitglied).toBe('ruth')
  expect((await als(eva.id)('POST', '/me/freundschaften/ruth/chat')).status).toBe(404)
})

test('strangers and the blocked get no chat in this way', async () => {
  const { als, zustand } = probe()
  const jonas = als('jonas')
  expect((await jonas('POST', '/me/freundschaften/noah/chat')).status).toBe(404)
  finden(zustand.mitglieder, 'jonas').einlader = {
    mitglied: 'lea',
    art: 'f',
    kanal: null,
    freund: false,
    ueberstimmt: null,
  }
  await als('lea')('POST', '/me/blockieren/jonas')
  expect((await jonas('POST', '/me/freundschaften/lea/chat')).status).toBe(404)
})

test('who joins by the link of a friend has asked them for friendship', async () => {
  const { als, mitglied, zustand } = probe()
  mitglied('ruth')
  const angaben = { vorname: 'Eva', volljaehrig: true, freunde_code: 'RUTH24', einladung_freund: true }
  const eva = perNummer(zustand, '+41791234567', angaben)
  const { hallo } = (await als('ruth')('GET', '/me/freundschaften/hallo')).daten
  expect(hallo).toMatchObject([{ user_id: eva.id, anfrage: true }])
})

test('who brings many greets the newest two, for two weeks, and none whose request they have answered', async () => {
  const { als, mitglied, zustand } = probe()
  mitglied('ruth')
  const ruth = als('ruth')
  const neue = ['Eva', 'Finn', 'Gina'].map((vorname, i) => {
    uhrStellen(i * 60_000)
    const angaben = { vorname, volljaehrig: true, freunde_code: 'RUTH24', einladung_freund: true }
    return perNummer(zustand, `+4179123456${i}`, angaben).id
  })
  const [eva, finn, gina] = neue
  expect(await begruesst(ruth)).toEqual([`eingeladen ${gina}`, `eingeladen ${finn}`])
  await ruth('POST', `/me/freundschaften/${gina}/annehmen`)
  expect(await begruesst(ruth)).toEqual([`eingeladen ${finn}`, `eingeladen ${eva}`])
  uhrStellen(15 * 24 * 3600_000)
  expect(await begruesst(ruth)).toEqual([])
  expect(await begruesst(als(eva ?? ''))).toEqual(['einlader ruth'])
})
