import { existsSync, readFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import STARTS from '../starts.json'

const EINTRITT = 'src/start/eintritt.ts'
const BEGINNT = STARTS.flatMap(({ seiten, danach }) => [...seiten, ...danach.flat()])
const ENDUNGEN = ['.web.tsx', '.web.ts', '.tsx', '.ts']
/** What a file can't run without; what it asks for later, by `import()`, comes when the first screen stands. */
const IMPORT = /^(?:import|export) (?!type )(?:[^'"]* from )?'([^']+)'/gm

/** All files that a browser's start runs by itself. */
export function startDateien(anfaenge = [EINTRITT, ...BEGINNT.map((datei) => `src${datei}`)]) {
  const dateien = new Map<string, string>()
  const dazu = (pfad: string) => {
    if (dateien.has(pfad)) return
    const quelle = readFileSync(pfad, 'utf8')
    dateien.set(pfad, quelle)
    for (const [, name = ''] of quelle.matchAll(IMPORT)) {
      const ziel = name.startsWith('.') ? join(dirname(pfad), name) : name.replace(/^@\//, 'src/')
      const datei = ENDUNGEN.map((endung) => ziel + endung).find(existsSync)
      if (datei) dazu(datei)
    }
  }
  anfaenge.forEach(dazu)
  return [...dateien].map(([pfad, quelle]) => ({ pfad, quelle }))
}
