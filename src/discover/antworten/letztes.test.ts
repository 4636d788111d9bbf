import type { Vorschlag } from '../typen'
import { nach, ohne, type Zuletzt } from './letztes'

const an = (user_id: string): Zuletzt => ({ person: { user_id } as Vorschlag })
const [a, b, c] = [an('a'), an('b'), an('c')]

test('a failed answer leaves the undo of the one before; a match or an undo ends both', () => {
  expect(ohne([a, b], 'b')).toEqual([a])
  expect(nach([a, b], 'b')).toEqual([])
  expect(nach([a, b, c], 'b')).toEqual([c])
  expect(nach([c], 'b')).toEqual([c])
})
