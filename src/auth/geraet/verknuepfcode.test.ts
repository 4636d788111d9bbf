/*
 * Holds the link reader to its rule: a code comes out only if scheme, host and the whole path fit,
 * and everything else gives undefined.
 */
import { verknuepfcode } from './verknuepfcode'

/**
 * Exactly 20 characters, the fewest that the pattern takes; one less and the link is none.
 */
const CODE = 'ABCDEFGHJKLMNPQRSTUV'

test.each([
  ['the website’s link, with blanks around it', ` https://velun.example/v/${CODE}\n`, CODE],
  ['the same with www', `https://www.velun.example/v/${CODE}`, CODE],
  ['a code that is too short', `https://velun.example/v/${CODE.slice(1)}`, undefined],
  ['something behind the code', `https://velun.example/v/${CODE}?a=1`, undefined],
  ['another site', `https://velun.example.boese.example/v/${CODE}`, undefined],
  ['another site behind a name', `https://velun.example@boese.example/v/${CODE}`, undefined],
  ['the website without https', `http://velun.example/v/${CODE}`, undefined],
])('%s', (_was, link, code) => {
  expect(verknuepfcode(link, 'https://velun.example')).toBe(code)
})

test('only the machine on which the app is built goes without https', () => {
  expect(verknuepfcode(`http://localhost:8081/v/${CODE}`, 'http://localhost:8081')).toBe(CODE)
  // The port is part of the host: 9999 is another site than 8081.
  expect(verknuepfcode(`http://localhost:9999/v/${CODE}`, 'http://localhost:8081')).toBeUndefined()
  // Here the hosts are equal, and the missing https alone decides.
  expect(verknuepfcode(`http://velun.example/v/${CODE}`, 'http://velun.example')).toBeUndefined()
})
