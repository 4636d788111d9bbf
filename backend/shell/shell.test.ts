import { probe } from '../probe'

test('the count follows what others write and what the member reads', async () => {
  const { als, chat } = probe()
  chat(['lea', 'noah'])
  const [lea, noah] = [als('lea'), als('noah')]
  const zahl = async () => (await lea('GET', '/me/posteingang/zahl')).daten.ungelesen
  await lea('GET', '/me/chats/lea-noah')
  const vorher = await zahl()

  await noah('POST', '/me/chats/lea-noah', { text: 'Hoi' })
  await noah('POST', '/me/chats/lea-noah', { text: 'Bist du da?' })
  expect(await zahl()).toBe(vorher + 1)
  await lea('GET', '/me/chats/lea-noah')
  expect(await zahl()).toBe(vorher)
})

test('a feature switched for one member stays as it was for the others', async () => {
  const { als, mitglied } = probe()
  mitglied('lea').funktionen.lust = false
  const an = async (wer?: string) => (await als(wer)('GET', '/funktionen')).daten.lust.an
  expect([await an('lea'), await an('noah'), await an()]).toEqual([false, true, true])
})

test.each([
  ['fr', 200, 'fr'],
  ['xx', 400, 'de'],
  [undefined, 400, 'de'],
])('the language %p is answered with %i', async (language, status, danach) => {
  const lea = probe().als('lea')
  expect((await lea('PUT', '/me/sprache', { language })).status).toBe(status)
  expect((await lea('GET', '/me')).daten.language).toBe(danach)
})
