import { ersteUrl, linkZiel, mitLinks } from './links'

jest.mock('@/shell/daten/einstellungen', () => ({ WEBSITE: 'https://velun.example' }))

/** The text as it shows, each link in brackets with where it leads. */
const gezeigt = (text: string) =>
  mitLinks(text)
    .map(({ text, ziel }) => (ziel ? `[${text}|${ziel}]` : text))
    .join('')

test.each([
  ['Schau https://a.example/b?c=d#e an', 'Schau [https://a.example/b?c=d#e|https://a.example/b?c=d#e] an'],
  ['(HTTP://a.example/b).', '([HTTP://a.example/b|HTTP://a.example/b]).'],
  ['«www.a.example/ü»!', '«[www.a.example/ü|https://www.a.example/ü]»!'],
  [
    '„https://a.example/x“ und ‚www.a.example‘',
    '„[https://a.example/x|https://a.example/x]“ und ‚[www.a.example|https://www.a.example]‘',
  ],
  ['velun.example/agb, ja', '[velun.example/agb|https://velun.example/agb], ja'],
  ['-de.shop.Velun.example/', '-[de.shop.Velun.example/|https://de.shop.Velun.example/]'],
  ['velun.example', 'velun.example'],
  ['unvelun.example/a velunXexample/a', 'unvelun.example/a velunXexample/a'],
  ['xhttps://a.example', 'xhttps://a.example'],
  ['https://... https:///a', 'https://... https:///a'],
  [
    'javascript:alert(1) mailto:a@b.example file:///etc',
    'javascript:alert(1) mailto:a@b.example file:///etc',
  ],
  [
    'www.a.example\nhttps://b.example',
    '[www.a.example|https://www.a.example]\n[https://b.example|https://b.example]',
  ],
])('%j shows as %j', (text, erwartet) => {
  expect(gezeigt(text)).toBe(erwartet)
})

test.each([
  ['www.a.example und https://b.example/c?!', 'https://b.example/c'],
  ['xhttp://a.example', 'http://a.example'],
  ['www.a.example velun.example/agb', ''],
  ['https://... ', ''],
])('the card of %j is for "%s"', (text, url) => {
  expect(ersteUrl(text)).toBe(url)
})

test('a scheme other than the web never survives', () => {
  expect(linkZiel('javascript:alert(1)')).toBe('https://javascript:alert(1)')
})

test.each([
  ['a.', ''],
  ['a-', ''],
  ['a.', '.velun.example/x'],
  ['_', '.velun.example/x'],
  ['https://a.example/', ''],
  ['https://...', 'x'],
  ['www.', ''],
  ['velun.example', '/'],
  ['xvelun.example/', ''],
  ['https:// ', ''],
])('the longest message of "%s" and "%s" holds nobody up', (stueck, ende) => {
  const text = stueck.repeat(65_536 / stueck.length) + ende
  const beginn = performance.now()
  mitLinks(text)
  ersteUrl(text)
  // A pattern that takes quadratic time needs seconds.
  expect(performance.now() - beginn).toBeLessThan(500)
})
