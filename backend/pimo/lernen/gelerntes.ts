import { neueId } from '../../kennung'
import type { Zustand } from '../../zustand'
import type { Gelerntes } from '../typen'

const NOTIZEN_MAX = 50

export const NICHTS_GELERNT: Gelerntes = { darf: false, gewichte: {}, signale: 0, notizen: [] }

export function gelerntesVon({ pimo }: Zustand, wer: string): Gelerntes {
  pimo.gelerntes[wer] ??= structuredClone(NICHTS_GELERNT)
  return pimo.gelerntes[wer]
}

/** Keeps a sentence that the member has confirmed. */
export function notieren(zustand: Zustand, wer: string, text: string): void {
  const gelernt = gelerntesVon(zustand, wer)
  if (!gelernt.darf || gelernt.notizen.some((notiz) => notiz.text === text)) return
  gelernt.notizen = [...gelernt.notizen, { id: neueId(), text }].slice(-NOTIZEN_MAX)
}

/** The member has done something that shows what they like, or don't. */
export function beobachten(zustand: Zustand, wer: string, was: readonly string[], wieSehr: number): void {
  if (!was.length || !zustand.pimo.gelerntes[wer]?.darf) return
  const gelernt = gelerntesVon(zustand, wer)
  gelernt.signale++
  for (const eines of was) {
    const gewicht = (gelernt.gewichte[eines] ?? 0) + wieSehr
    if (gewicht) gelernt.gewichte[eines] = gewicht
    else delete gelernt.gewichte[eines]
  }
}
