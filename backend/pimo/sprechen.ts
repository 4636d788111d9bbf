import type { Stimme } from '../../src/pimo/typen'
import { istSprache } from '../../src/texts/sprachen'

/** The variants in which the synthesizer sounds like a woman or a man. */
const VARIANTE: Record<Stimme, string> = { frau: 'f3', mann: 'm3' }

// Large, and needed only once somebody listens.
const laden = () => import('espeak-ng').then((paket) => paket.default).catch(() => undefined)

/** Whether this machine has the synthesizer; without it the app offers no reading aloud. */
export const kannSprechen = async (): Promise<boolean> => (await laden()) !== undefined

/** The text as a sound, made on the spot. */
export async function sprechen(
  text: string,
  stimme: Stimme,
  sprache: string,
): Promise<Uint8Array | undefined> {
  const espeak = await laden()
  if (!espeak) return undefined
  const stimmname = `${istSprache(sprache) ? sprache : 'de'}+${VARIANTE[stimme]}`
  // What follows "--" is no option, whatever it looks like.
  const { FS } = await espeak({ arguments: ['-w', 'ton.wav', '-v', stimmname, '-s', '155', '--', text] })
  return FS.readFile('ton.wav')
}
