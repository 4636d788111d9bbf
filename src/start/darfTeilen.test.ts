import type { Me } from '@/shell/typen'
import { darfTeilen } from './darfTeilen'

test.each<[Partial<Me> | null, string, boolean]>([
  [{}, '(tabs)', true],
  [null, '(tabs)', false],
  [{}, '', false],
  [{}, '(auth)', false],
  [{}, 'teilen', false],
  [{ handy_pflicht: true }, '(tabs)', false],
  [{ geburt_offen: true, nur_chat: false }, '(tabs)', false],
  [{ geburt_offen: true, nur_chat: true }, '(tabs)', true],
  [{ nur_promoter: true }, 'promoter', false],
])('with the account %j on %s what was shared opens: %p', (me, segment, offen) => {
  expect(darfTeilen('t', me as Me | null, segment)).toBe(offen)
  expect(darfTeilen('', me as Me | null, segment)).toBe(false)
})
