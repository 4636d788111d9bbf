import { spawnSync } from 'node:child_process'
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join, resolve } from 'node:path'

test('a failing test fails the run, in a process of its own or not', () => {
  const ordner = mkdtempSync(join(tmpdir(), 'velun-lauf-'))
  for (const name of ['a', 'b']) {
    writeFileSync(join(ordner, `${name}.test.js`), `test('${name}', () => expect('${name}').toBe('a'))`)
  }
  const jest = (...args: string[]) =>
    spawnSync('jest', [
      '--rootDir',
      ordner,
      '--config',
      '{}',
      '--testRunner',
      resolve('scripts/jest/lauf.js'),
      ...args,
    ])
  const codes = [jest('--runInBand'), jest('--maxWorkers=2')].map(({ status }) => status)
  rmSync(ordner, { recursive: true })
  expect(codes).toEqual([1, 1])
})
