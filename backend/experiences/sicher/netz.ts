import { jetzt } from '../../uhr'
import type { Ereignis } from '../typen'

/** They go home by themselves: who has set out with a safety net keeps it, and is not left waiting for the others' end. */
export function alleinHeim({ sicher, start }: Ereignis, wer: string): void {
  const netz = sicher[wer]
  if (netz?.an && start <= jetzt()) netz.allein ??= jetzt()
  else delete sicher[wer]
}

/** Back among the others, they are asked anew at the end. */
export function wiederDabei({ sicher }: Ereignis, wer: string): void {
  const netz = sicher[wer]
  if (netz) sicher[wer] = { an: netz.an, email: netz.email, mail: netz.mail }
}
