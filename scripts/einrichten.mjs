import { spawnSync } from 'node:child_process'
import { existsSync, statSync } from 'node:fs'

/** Installs the packages unless those of the present lock file are there. */
export function einrichten() {
  const installiert = 'node_modules/.package-lock.json'
  if (existsSync(installiert) && statSync(installiert).mtimeMs >= statSync('package-lock.json').mtimeMs)
    return
  console.log('Installing packages (once, about a minute) …')
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    stdio: 'inherit',
    shell: process.platform === 'win32',
  })
  if (status !== 0) process.exit(status ?? 1)
}
