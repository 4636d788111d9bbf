import type { Stimme } from '../../src/pimo/typen'
import { istSprache } from '../../src/texts/sprachen'

/** The variants in which the synthesizer sounds like a woman or a man. */
const VARIANTE: Record<Stimme, string> = { frau: 'f3', mann: 'm3' }

let probe: Promise<boolean> | undefined

/** Whether this machine has the synthesizer and it works; without it the app offers no reading aloud. */
export function kannSprechen(): Promise<boolean> {
  probe ??= sprechen('Hoi', 'frau', 'de').then((ton) => ton !== undefined)
  return probe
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
    // What follows "--" is no option, whatever it looks like.
    const { FS } = await espeak({ arguments: ['-w', 'ton.wav', '-v', stimmname, '-s', '155', '--', text] })
    return FS.readFile('ton.wav')
  } catch {
    return undefined
  }
}
