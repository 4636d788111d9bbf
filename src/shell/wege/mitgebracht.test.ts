import { freundeslinkVergessen, linkMerken, linkNehmen, linkZiel } from './mitgebracht'

jest.mock('@/platform/speicher/speicher')

test.each([
  ['gruppenanruf', '/gruppenanruf?id=a1', '/gruppenanruf?id=a1'],
  ['(gespraeche)/chat/[id]', '/chat/anna-ben', '/chat/anna-ben'],
  ['raum/einladung/[token]', '/raum/einladung/a1', '/raum/einladung/a1'],
  ['(auth)/handy', '/handy?f=RUTH24&k=wa', '/(tabs)/matches?neu=kontakt&suche=%2Ff%2FRUTH24'],
  ['(auth)/handy', '/handy?f=a%26neu%3D1', null],
  ['(auth)/handy', '/handy', null],
  ['(auth)/code', '/code?f=RUTH24', null],
  ['(tabs)/matches', '/matches', null],
  ['konto', '/konto', null],
])('on %s the address %s leads members to %p', (segmente, adresse, ziel) => {
  expect(linkZiel(segmente.split('/'), adresse)).toBe(ziel)
})

test('a link is opened once, and not much later; an invitation only by whoever had an account', async () => {
  jest.useFakeTimers()
  linkMerken('/chat/a')
  expect([await linkNehmen(), await linkNehmen()]).toEqual(['/chat/a', null])
  linkMerken('/chat/a')
  jest.advanceTimersByTime(2 * 3600_000)
  expect(await linkNehmen()).toBeNull()
  for (const [segment, adresse, bleibt] of [
    ['(gespraeche)/chat', '/chat/a', true],
    ['(auth)/handy', '/handy?f=RUTH24', false],
  ] as const) {
    linkMerken(linkZiel(segment.split('/'), adresse) ?? '')
    await freundeslinkVergessen()
    expect((await linkNehmen()) !== null).toBe(bleibt)
  }
  jest.useRealTimers()
})
