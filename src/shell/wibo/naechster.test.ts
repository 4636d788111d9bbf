import { beimTipp, naechster } from './naechster'

const schritt = (id: string, app_ziel = '') => ({ id, nr: 1, text: '', hilfe: '', seite: '*', app_ziel })
const SCHRITTE = [
  schritt('name', 'reg-name'),
  schritt('gruss'),
  schritt('code', 'code-feld'),
  schritt('chats', 'chat-liste'),
  schritt('ende'),
]

test.each([
  { bei: 'name', ziele: ['reg-name', 'code-feld'], zu: undefined, wenn: 'its target is there' },
  { bei: 'name', ziele: [], zu: undefined, wenn: 'nothing is there' },
  { bei: 'name', ziele: ['chat-liste', 'code-feld'], zu: 'code', wenn: 'several came at once, in any order' },
  { bei: 'gruss', ziele: ['chat-liste'], zu: 'chats', wenn: 'it has none, and a later one is there' },
  { bei: 'chats', ziele: ['reg-name', 'code-feld'], zu: undefined, wenn: 'only earlier ones are there' },
  { bei: 'ende', ziele: ['chat-liste'], zu: undefined, wenn: 'it is the last' },
  { bei: 'code', ziele: ['fremd', ''], zu: undefined, wenn: 'what came is no step' },
])('from $bei on, when $wenn: $zu', ({ bei, ziele, zu }) => {
  const jetzt = SCHRITTE.find(({ id }) => id === bei)
  expect(jetzt && naechster(SCHRITTE, jetzt, ziele)?.id).toBe(zu)
})

test.each([
  { bei: 'name', ziele: ['reg-name', 'code-feld'], zu: 'code', wenn: 'the next to be done here comes later' },
  { bei: 'code', ziele: ['code-feld'], zu: undefined, wenn: 'the next is done on another screen' },
  { bei: 'code', ziele: [], zu: 'chats', wenn: 'its own is elsewhere too' },
  { bei: 'chats', ziele: ['chat-liste'], zu: 'ende', wenn: 'the next only says something' },
])('a tap at $bei leads to $zu when $wenn', ({ bei, ziele, zu }) => {
  const jetzt = SCHRITTE.find(({ id }) => id === bei)
  expect(jetzt && beimTipp(SCHRITTE, jetzt, ziele)).toBe(zu && SCHRITTE.find(({ id }) => id === zu))
})

test('a tap at the last step ends it', () => {
  expect(beimTipp(SCHRITTE, SCHRITTE[4] ?? schritt(''), [])).toBe('ende')
})
