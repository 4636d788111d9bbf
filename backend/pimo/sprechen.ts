import { join } from 'node:path'
import { Worker } from 'node:worker_threads'
import type { Stimme } from '../../src/pimo/typen'
import { istSprache } from '../../src/texts/sprachen'
import { reihe } from '../reihe'
import type { Ruf } from '../umgebung'

/** The variants in which the synthesizer sounds like a woman or a man. */
const VARIANTE: Record<Stimme, string> = { frau: 'f3', mann: 'm3' }

/** Whether this machine has the synthesizer; without it the app offers no reading aloud. */
export const kannSprechen = (): Promise<boolean> =>
  import('espeak-ng').then(
    () => true,
    () => false,
  )

const anDerReihe = reihe(1)

let synthesizer: Worker | undefined

/** Takes what the synthesizer has made of the one text that it works on. */
let fertig: (ton?: Uint8Array) => void = () => undefined

function geweckt(): Worker {
  if (synthesizer) return synthesizer
  const workerData = require.resolve('espeak-ng').replace(/\.js$/, '.wasm')
  synthesizer = new Worker(join(__dirname, 'synthesizer.mts'), { workerData })
  synthesizer.on('message', (ton) => fertig(ton))
  synthesizer.on('error', console.error)
  synthesizer.on('exit', () => {
    synthesizer = undefined
    fertig()
  })
  // Nobody waits for it when the back end ends. A new listener would make it count again.
  synthesizer.unref()
  return synthesizer
}

/** The text as a sound, made on the spot; undefined where that fails. */
export function sprechen(
  wer: Ruf | string,
  text: string,
  stimme: Stimme,
  sprache: string,
): Promise<Uint8Array | undefined> {
  const stimmname = `${istSprache(sprache) ? sprache : 'de'}+${VARIANTE[stimme]}`
  const gesprochen = () =>
    new Promise<Uint8Array | undefined>((da) => {
      fertig = da
      geweckt().postMessage([text, stimmname])
    })
  return anDerReihe(wer, () => gesprochen().catch(() => undefined))
}
