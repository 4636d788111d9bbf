import { createHash } from 'node:crypto'
import { sha256 } from './sha256'

test.each(['', 'abc', 'Grüezi 👋', ...[55, 56, 63, 64, 119, 1000].map((n) => 'a'.repeat(n))])(
  'text %# has the standard digest',
  (text) => {
    const hex = [...sha256(text)].map((wort) => wort.toString(16).padStart(8, '0')).join('')
    expect(hex).toBe(createHash('sha256').update(text).digest('hex'))
  },
)
