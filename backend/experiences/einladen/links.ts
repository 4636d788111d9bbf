import { neueId } from '../../kennung'
import type { NurLesbar } from '../../lager/beobachten'
import type { Ereignis } from '../typen'

/** Who has given out the invitation link with this code. */
export const linkVon = ({ links }: NurLesbar<Ereignis>, code: string): string | undefined =>
  code ? Object.keys(links).find((wer) => links[wer]?.code === code) : undefined

/** The code of the member's link; a new one ends the old. */
export function linkcode(eines: Ereignis, wer: string, neu = false): string {
  if (neu || !eines.links[wer]) eines.links[wer] = { code: neueId() }
  return eines.links[wer]?.code ?? ''
}
