/** Fetches the shapes that our map of Switzerland is drawn from: `npx tsx scripts/schweiz.ts`. */
import { execFileSync } from 'node:child_process'
import { copyFileSync, mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

const ZIEL = 'backend/map/landkarte'

// The package has 20 MB of every year; we need one file.
const ordner = mkdtempSync(join(tmpdir(), 'schweiz-'))
execFileSync('npm', ['pack', 'swiss-maps@4.7', '--pack-destination', ordner, '--silent'], {
  stdio: 'inherit',
})
execFileSync('sh', ['-c', 'tar xzf *.tgz'], { cwd: ordner })
copyFileSync(join(ordner, 'package/2026/ch-combined.json'), `${ZIEL}/schweiz.topojson`)
copyFileSync(join(ordner, 'package/LICENSE'), `${ZIEL}/schweiz.LICENSE`)
rmSync(ordner, { recursive: true })
