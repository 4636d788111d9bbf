import { spawnSync } from 'node:child_process'
import { existsSync, readFileSync, rmSync } from 'node:fs'
import { delimiter, resolve } from 'node:path'

/** What npm notes down after it has installed. */
const LISTE = 'node_modules/.package-lock.json'

/**
 * Installs the packages unless those of the lock file are there, and puts their programs first in the path:
 * among them is the project's own Node, which then runs all the others.
 */
export function einrichten() {
  if (!installiert()) {
    console.log('Installing packages (once, about a minute) …')
    // Where packages are, npm fetches only what the lock file changed; it must not write into a list that work trees share.
    const art = existsSync(LISTE) ? ['install', '--no-save'] : ['ci']
    rmSync(LISTE, { force: true })
    const { status } = spawnSync('npm', [...art, '--no-audit', '--no-fund', '--loglevel=error'], {
      stdio: 'inherit',
      shell: process.platform === 'win32',
    })
    if (status !== 0) process.exit(status ?? 1)
  }
  process.env.PATH = resolve('node_modules/.bin') + delimiter + process.env.PATH
}

/** By their versions: git sets new dates on the lock file without changing it. */
function installiert() {
  if (!existsSync(LISTE)) return false
  const ist = pakete(LISTE)
  return Object.entries(pakete('package-lock.json')).every(
    ([ort, { version, optional }]) => !ort || ist[ort]?.version === version || (optional && !ist[ort]),
  )
}

const pakete = (datei) => JSON.parse(readFileSync(datei, 'utf8')).packages
