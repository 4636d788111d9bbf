import { kontofach } from './kontofach'

test('a drawer keeps the name under which devices already hold what members wrote', () => {
  expect(kontofach('abc')).toBe('ba7816bf8f01cfea414140de5dae2223/')
})
