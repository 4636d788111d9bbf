import { spracheSetzen } from '@/shell/texte'
import type { Me } from '@/shell/typen'
import { kontoZeile } from './kontoZeile'

const LEA = {
  display_name: 'Lea',
  email: 'lea@velun.example',
  country: 'ch',
  nur_chat: false,
  is_test: false,
}

test.each([
  [{}, 'Lea · lea@velun.example · Schweiz'],
  [{ is_test: true }, 'Lea · lea@velun.example · Testkonto'],
  [{ email: null }, 'Lea · Schweiz'],
  [{ email: null, nur_chat: true }, 'Lea · 📱 · Schweiz'],
])('%p: %s', async (anders, zeile) => {
  await spracheSetzen('de')
  expect(kontoZeile({ ...LEA, ...anders } as Me)).toBe(zeile)
})
