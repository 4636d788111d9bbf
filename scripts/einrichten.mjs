import { spawnSync } from 'node:child_process'
import { existsSync, readFileSync } from 'node:fs'
import { delimiter, resolve } from 'node:path'

/**
 * Installs the packages unless those of the lock file are there, and puts their programs first in the path:
 * among them is the project's own Node, which then runs all the others.
 */
export function einrichten() {
  if (!installiert()) {
    console.log('Installing packages (once, about a minute) …')
    const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
      stdio: 'inherit',
      shell: process.platform === 'win32',
    })
    if (status !== 0) process.exit(status ?? 1)
  }
  process.env.PATH = resolve('node_modules/.bin') + delimiter + process.env.PATH
}

/** By their versions: git sets new dates on the lock file without changing it. */
function installiert() {
  const da = 'node_modules/.package-lock.json'
  if (!existsSync(da)) return false
  const ist = pakete(da)
  return Object.entries(pakete('package-lock.json')).every(
    ([ort, { version, optional }]) => !ort || ist[ort]?.version === version || (optional && !ist[ort]),
  )
}

const pakete = (datei) => JSON.parse(readFileSync(datei, 'utf8')).packages
