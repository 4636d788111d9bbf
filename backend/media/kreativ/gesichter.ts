import { readFile } from 'node:fs/promises'
import { dirname, join } from 'node:path'
import { Abweisung } from '../../Abweisung'
import { t } from '../../texte'
import { modul } from '../../umgebung'
import { ohneEval } from './ohneEval'

const ORDNER = dirname(require.resolve('@mediapipe/face_detection/package.json'))

/** Browsers that know a newer way of reckoning take the files with "simd". */
const DATEIEN = [
  'face_detection.js',
  'face_detection_short.binarypb',
  'face_detection_short_range.tflite',
  ...['simd_wasm', 'wasm'].flatMap((art) =>
    ['data', 'js', 'wasm'].map((endung) => `face_detection_solution_${art}_bin.${endung}`),
  ),
]

const TYPEN: Record<string, string> = { js: 'text/javascript', wasm: 'application/wasm' }

/** What browsers find faces with: out of our hands, so that nobody else hears of the camera. */
export const gesichter = modul()

gesichter.get('/kreativ/gesichter/:datei', async (c) => {
  const datei = c.req.param('datei')
  if (!DATEIEN.includes(datei)) throw new Abweisung(404, t('abw.weg', 'Das gibt es hier nicht.'))
  const inhalt = await readFile(join(ORDNER, datei))
  const fertig = datei.endsWith('_bin.js') ? ohneEval(inhalt.toString()) : new Uint8Array(inhalt)
  return c.body(fertig, 200, {
    'Content-Type': TYPEN[datei.split('.').at(-1) ?? ''] ?? 'application/octet-stream',
    'Cache-Control': 'public, max-age=86400',
  })
})
