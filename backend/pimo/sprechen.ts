import { readFile } from 'node:fs/promises'
import type { Stimme } from '../../src/pimo/typen'
import { istSprache } from '../../src/texts/sprachen'

/** The variants in which the synthesizer sounds like a woman or a man. */
const VARIANTE: Record<Stimme, string> = { frau: 'f3', mann: 'm3' }

/** Whether this machine has the synthesizer; without it the app offers no reading aloud. */
export const kannSprechen = (): Promise<boolean> =>
  import('espeak-ng').then(
    () => true,
    () => false,
  )

let programm: Promise<WebAssembly.Module> | undefined

/** Compiled once: that takes longer than to speak a sentence. */
function synthesizer(): Promise<WebAssembly.Module> {
  programm ??= readFile(require.resolve('espeak-ng').replace(/\.js$/, '.wasm')).then((bytes) =>
    WebAssembly.compile(new Uint8Array(bytes)),
  )
  return programm
}

/** The text as a sound, made on the spot; undefined where that fails. */
export async function sprechen(
  text: string,
  stimme: Stimme,
  sprache: string,
): Promise<Uint8Array | undefined> {
  const stimmname = `${istSprache(sprache) ? sprache : 'de'}+${VARIANTE[stimme]}`
  try {
    // Large, and needed only once somebody listens. It is a tool for development, and may be missing.
    const { default: espeak } = await import('espeak-ng')
    const modul = await synthesizer()
    const { FS } = await espeak({
      // What follows "--" is no option, whatever it looks like.
      arguments: ['-w', 'ton.wav', '-v', stimmname, '-s', '155', '--', text],
      instantiateWasm: (imports, fertig) => {
        WebAssembly.instantiate(modul, imports).then(fertig)
        return {}
      },
    })
    return FS.readFile('ton.wav')
  } catch {
    return undefined
  }
}
