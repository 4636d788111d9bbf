import { createHash } from 'node:crypto'
import { readFileSync } from 'node:fs'

test('the first script of the app’s page is the one that its content security policy lets run', () => {
  const [, skript = ''] = /<script>([\s\S]*?)<\/script>/.exec(readFileSync('public/index.html', 'utf8')) ?? []
  const summe = createHash('sha256').update(skript).digest('base64')
  expect(readFileSync('public/_headers', 'utf8')).toContain(`'sha256-${summe}'`)
})
