import { bildHolen } from '../profile/bildAntwort'
import type { Ruf } from '../umgebung'
import { demostimme } from './stimmen'

/** What the demo members have sent comes with the program, or is drawn when first asked for. */
export const demodatei = async (c: Ruf, name: string): Promise<Blob | undefined> =>
  (await demostimme(name)) ??
  (/^demo-\d+-\d+$/.test(name) ? new Blob([new Uint8Array(await bildHolen(c, name))]) : undefined)
