/** Makes the font in which phones write the map's names, of their signs alone: `npx tsx scripts/kartenschrift.ts`. */
import { execFileSync } from 'node:child_process'
import { copyFileSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import subsetFont from 'subset-font'
import { ortsnamen } from '../backend/map/landkarte/namen'

const ZIEL = 'backend/map/landkarte'

async function machen() {
  const ordner = mkdtempSync(join(tmpdir(), 'schrift-'))
  const paket = ['pack', '@expo-google-fonts/noto-sans@0.4', '--pack-destination', ordner, '--silent']
  execFileSync('npm', paket, { stdio: 'inherit' })
  execFileSync('sh', ['-c', 'tar xzf *.tgz'], { cwd: ordner })
  const schrift = readFileSync(join(ordner, 'package/500Medium/NotoSans_500Medium.ttf'))
  const zeichen = [...new Set(ortsnamen().flatMap(({ text }) => [...text]))].sort().join('')
  writeFileSync(`${ZIEL}/namen.ttf`, await subsetFont(schrift, zeichen, { targetFormat: 'sfnt' }))
  copyFileSync(join(ordner, 'package/LICENSE_FONT'), `${ZIEL}/namen.LICENSE`)
  rmSync(ordner, { recursive: true })
}

machen()
