/** What a start loads, and from where it comes. */
import { existsSync, readFileSync } from 'node:fs'
import { deflateRawSync, gzipSync } from 'node:zlib'
import { expect, type Page, type Request } from '@playwright/test'

const ORDNER = 'dist/web'

/** Bytes by package or folder. */
export type Gewicht = Record<string, number>

/** What a start loads in this time is its own; later it asks for a new version, and fetches ahead. */
const START_MS = 4000
const SCHRITT_MS = 100

/** The scripts that the page loads as it starts, compressed. */
export async function geladen(page: Page): Promise<{ bytes: number; gewicht: Gewicht }> {
  const { href, origin } = new URL(page.url())
  await page.goto('about:blank')
  const gefragt = new Set<string>()
  const unterwegs = new Set<Request>()
  page.on('requestfinished', (frage) => unterwegs.delete(frage))
  page.on('requestfailed', (frage) => unterwegs.delete(frage))
  page.on('request', (frage) => {
    unterwegs.add(frage)
    const ziel = new URL(frage.url())
    // Another provider's script for its button is not ours to make small.
    if (ziel.origin === origin && frage.resourceType() === 'script')
      gefragt.add(decodeURIComponent(ziel.pathname))
  })
  // Its clock moves on only while nothing is on its way: a slow machine loads the same as a quick one.
  await page.clock.pauseAt(Date.now() + 60_000)
  await page.goto(href)
  for (let zeit = 0; zeit < START_MS; zeit += SCHRITT_MS) {
    await page.clock.runFor(SCHRITT_MS)
    await expect.poll(() => unterwegs.size).toBe(0)
  }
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
