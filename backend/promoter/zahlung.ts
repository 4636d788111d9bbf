import type { NurLesbar } from '../lager/beobachten'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'

/** Somebody who pays for the app, or has. */
export interface Zahlung {
  /** The first payment, which counts once. */
  seit: number
  /** When they did not; the last one may still go on. */
  pausen?: { von: number; bis?: number }[]
}

/** Since when they have been paying without a break; nothing for who doesn't. */
export function zahltSeit(eine?: NurLesbar<Zahlung>): number | undefined {
  const letzte = eine?.pausen?.at(-1)
  return letzte ? letzte.bis : eine?.seit
}

/** Whether they have paid at any time between these two moments: what was earned on that stays. */
export function zahlteZwischen(eine: NurLesbar<Zahlung> | undefined, von: number, bis: number): boolean {
  if (!eine) return false
  const beginne = [
    eine.seit,
    ...(eine.pausen ?? []).map(({ bis: weiter = Number.POSITIVE_INFINITY }) => weiter),
  ]
  const enden = [...(eine.pausen ?? []).map((pause) => pause.von), Number.POSITIVE_INFINITY]
  return beginne.some((beginn, i) => beginn < bis && (enden[i] ?? 0) >= von)
}

/** They begin to pay, or stop. */
export function zahlungWechseln({ promoter: { zahlende } }: Zustand, wer: string): void {
  const eine = zahlende[wer]
  if (!eine) zahlende[wer] = { seit: jetzt() }
  else if (zahltSeit(eine)) eine.pausen = [...(eine.pausen ?? []), { von: jetzt() }]
  else Object.assign(eine.pausen?.at(-1) ?? {}, { bis: jetzt() })
}
