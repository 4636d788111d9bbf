import { probe } from '../probe'

test.each([
  ['an address', 'lea@velun.example', 200],
  ['no address', 'lea', 400],
  ['what is no text', { toString: null }, 400],
  ['an address that no server takes', `${'a'.repeat(250)}@velun.example`, 400],
  ['more than a call may carry', 'a@'.repeat(1024 * 1024), 413],
])('%s is answered by the right status', async (_, email, status) => {
  const { als, zustand } = probe()
  expect((await als()('POST', '/auth/login-code', { email })).status).toBe(status)
  expect(Object.keys(zustand.auth.codes)).toHaveLength(status === 200 ? 1 : 0)
})
