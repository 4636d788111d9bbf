import { eigenerPfad } from './eigenerPfad'
import { istPimoZiel, zielInApp } from './zielInApp'

jest.mock('@/shell/daten/einstellungen', () => ({ WEBSITE: 'https://velun.example' }))

const mit = (pathname: string, params: object) => ({ ort: { pathname, params } })

test.each([
  ['', undefined],
  ['chat/5', undefined],
  ['//boese.example', undefined],
  ['https://velun.example.boese.example/konto', undefined],
  ['https://velun.example', { web: 'https://velun.example/' }],
  ['https://WWW.velun.example/konto', { ort: '/konto' }],
  ['/raum?k=12', mit('/raum/[id]', { id: 'k_12' })],
  ['/raum?k=12#planen', mit('/raum/[id]', { id: 'k_12', zu: 'events' })],
  ['/raum?r=sport', mit('/raum/[id]', { id: 'sport' })],
  ['/raum?k=12&x=1', { web: 'https://velun.example/raum?k=12&x=1' }],
  ['/entdecken?chat=ab_1&von=push', mit('/chat/[id]', { id: 'ab_1' })],
  [`/erlebnis?id=${'a'.repeat(65)}`, { web: `https://velun.example/erlebnis?id=${'a'.repeat(65)}` }],
  ['/profil?zu=foto', mit('/(tabs)/profil', { zu: 'foto' })],
  ['/freunde?anfrage=u7', mit('/freunde', { anfrage: 'u7' })],
  ['/Promoter#Antrag', { portal: '/Promoter#Antrag' }],
  ['/promoter#antrag!', { web: 'https://velun.example/promoter#antrag!' }],
  ['/start?ref=mail', { portal: '/start' }],
  ['/chats#anrufe', { ort: '/anrufe' }],
  ['/chats/', { ort: '/(tabs)/matches' }],
  ['/chats?x=1', { ort: '/(tabs)/matches' }],
  ['/constructor', { web: 'https://velun.example/constructor' }],
])('the back end’s link %s leads to %j', (link, ziel) => {
  expect(zielInApp(link)).toEqual(ziel)
})

test('what leads to Pimo', () => {
  expect(['/chat/pimo', '/pimo-nachrichten', '/pimo', '/pimo/x'].map(istPimoZiel)).toEqual([
    true,
    true,
    true,
    false,
  ])
})

test.each([
  ['/promoter#kalender', true],
  ['//boese.example', false],
  ['/\\boese.example', false],
  ['https://boese.example', false],
  ['/a\nb', false],
  [undefined, false],
])('%j is a path of the own site: %p', (ziel, eigen) => {
  expect(eigenerPfad(ziel)).toBe(eigen)
})
