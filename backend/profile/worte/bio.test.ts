import { probe } from '../../probe'
import { bioPruefen } from './bioPruefen'
import { imSatz } from './vorschlaege'

test.each([
  ['', 'ueberarbeiten'],
  ['Hoi zäme.', 'ueberarbeiten'],
  [
    'Ich koche für alle, die Hunger haben, und wandere, bis die Knie reden. Schreib mir: 079 111 11 01',
    'ueberarbeiten',
  ],
  ['Ich bin spontan und für jeden Spass zu haben, am liebsten draussen am See mit guten Leuten.', 'ok'],
  ['Von Mai bis Oktober bin ich nach der Arbeit in der Aare, den Rest des Jahres rede ich davon.', 'gut'],
])('"%s" reads as %s', (text, gesamt) => expect(bioPruefen(text).gesamt).toBe(gesamt))

test.each([
  ['en', 'Swimming first. Hiking, then swimming. Yes to hiking!', '{a} first. {b}, then {a}. Yes to {b}!'],
  ['de', 'Erst Swimming, dann Hiking.', 'Erst {a}, dann {b}.'],
] as const)('in %s an interest is written as the sentence asks for', (code, text, satz) => {
  expect(imSatz(satz, { a: 'Swimming', b: 'Hiking', c: '' }, code)).toBe(text)
})

test('Pimo suggests three bios of what the member likes, with consent alone', async () => {
  const lea = probe().als('lea')
  await lea('PUT', '/me/profil', { interests: ['kochen', 'kino', 'lesen'] })
  const { varianten } = (await lea('POST', '/me/pimo/bio/vorschlaege', { stil: 'kurz' })).daten
  expect(new Set(varianten.map(({ text }: { text: string }) => text)).size).toBe(3)
  expect(varianten[0].text).toMatch(/^Kochen, Kino/)
  await lea('DELETE', '/me/consents/ki')
  for (const was of ['vorschlaege', 'check'])
    expect((await lea('POST', `/me/pimo/bio/${was}`, {})).status).toBe(403)
})
