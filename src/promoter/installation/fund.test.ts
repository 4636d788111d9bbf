import { markeLesen, referrerLesen, storeLink } from './fund'

test.each([
  ['utm_source=play&f=abc7&k=WA', { art: 'f', code: 'ABC7', k: 'wa', fr: false }],
  ['p=PROMO1&k=x', { art: 'p', code: 'PROMO1', k: 'store', fr: false }],
  ['f%3DABC%26fr%3D1', { art: 'f', code: 'ABC', k: 'store', fr: true }],
  ['f=&f=ABC&f=XYZ', { art: 'f', code: 'ABC', k: 'store', fr: false }],
  ['f=a&p=PROMO1', null],
  ['f%3DABC%', null],
  [`${'x'.repeat(300)}&f=ABC`, null],
  [null, null],
])('the install referrer %s holds %j', (text, einladung) => {
  expect(referrerLesen(text)).toEqual(einladung)
})

test.each([
  [' velun-einladung:f:ab12\n', { art: 'f', code: 'AB12', k: 'ablage', fr: false }],
  ['VELUN-EINLADUNG:P:XY9:WA:1:mehr', { art: 'p', code: 'XY9', k: 'wa', fr: true }],
  ['VELUN-EINLADUNG:F:AB-12', null],
  ['VELUN-EINLADUNG:X:AB12', null],
  ['VELUN-EINLADUNG:F', null],
  [`VELUN-EINLADUNG:F:AB12:${'a'.repeat(40)}`, null],
  ['Hoi, VELUN-EINLADUNG:F:AB12', null],
])('the clipboard text %j holds %j', (text, einladung) => {
  expect(markeLesen(text)).toEqual(einladung)
})

test('an invitation comes whole through the store', () => {
  const seite = 'https://store.example/app?id=ch.velun.app'
  const einladung = { art: 'f', code: 'AB12', k: 'wa', fr: true } as const
  const link = new URL(storeLink(seite, einladung))
  expect(link.searchParams.get('id')).toBe('ch.velun.app')
  expect(referrerLesen(link.searchParams.get('referrer'))).toEqual(einladung)
  expect(storeLink(seite, null)).toBe(seite)
})
