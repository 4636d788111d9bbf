/** What a start loads, and from where it comes. */
import { existsSync, readFileSync } from 'node:fs'
import { deflateRawSync, gzipSync } from 'node:zlib'
import type { Page } from '@playwright/test'

const ORDNER = 'dist/web'

/** Bytes by package or folder. */
export type Gewicht = Record<string, number>

/** The scripts that the page loads until it rests, compressed. */
export async function geladen(page: Page): Promise<{ bytes: number; gewicht: Gewicht }> {
  const gefragt = new Set<string>()
  page.on('request', (frage) => {
    const { origin, pathname } = new URL(frage.url())
    // Another provider's script for its button is not ours to make small.
    const unseres = origin === new URL(page.url()).origin
    if (unseres && frage.resourceType() === 'script') gefragt.add(decodeURIComponent(pathname))
  })
  await page.reload()
  await page.waitForLoadState('networkidle')
  const skripte = [...gefragt].map((weg) => ORDNER + weg)
  const gewicht: Gewicht = {}
  for (const { quelle, code } of skripte.flatMap(module)) {
    const teil = herkunft(quelle)
    gewicht[teil] = (gewicht[teil] ?? 0) + deflateRawSync(code).length
  }
  return { bytes: skripte.reduce((summe, datei) => summe + gzipSync(readFileSync(datei)).length, 0), gewicht }
}

interface Karte {
  sections?: { offset: { line: number }; map: { sources: string[] } }[]
}

/** Each stands on a line of its own. */
function module(datei: string): { quelle: string; code: string }[] {
  if (!existsSync(`${datei}.map`)) return []
  const zeilen = readFileSync(datei, 'utf8').split('\n')
  const { sections = [] }: Karte = JSON.parse(readFileSync(`${datei}.map`, 'utf8'))
  return sections.map(({ offset, map }) => ({
    quelle: map.sources[0] ?? '',
    code: zeilen[offset.line] ?? '',
  }))
}

const herkunft = (quelle: string): string =>
  /node_modules\/((?:@[^/]+\/)?[^/]+)(?!.*node_modules)/.exec(quelle)?.[1] ??
  quelle.split('/').slice(1, -1).slice(0, 3).join('/')

/** What has grown by more than a few lines, the most first. */
export const gewachsen = (jetzt: Gewicht, vorher: Gewicht): string =>
  Object.entries(jetzt)
    .map(([teil, bytes]) => ({ teil, mehr: bytes - (vorher[teil] ?? 0) }))
    .filter(({ mehr }) => mehr > 500)
    .sort((a, b) => b.mehr - a.mehr)
    .map(({ teil, mehr }) => `  ${teil}: ${(mehr / 1000).toFixed(1)} KB more`)
    .join('\n')
