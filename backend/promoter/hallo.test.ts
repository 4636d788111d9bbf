import { finden } from '../finden'
import { probe } from '../probe'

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
