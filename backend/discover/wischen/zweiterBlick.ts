/*
 * Records what a person shows at one moment and tells later what has been added since. A no in
 * wischen.ts stores such an `ansicht`, and `neuigkeiten` holds it against a newer one; what has
 * disappeared in between is not reported.
 */
import type { Neuigkeit } from '../../../src/discover/typen'
import type { NurLesbar } from '../../lager/beobachten'
import { freigegebeneFotos } from '../../profile/hauptfoto'
import { meinProfil } from '../../profile/meinProfil'
import { raeumeVon } from '../../rooms/angekreuzt'
import { istOffen } from '../../rooms/themen'
import type { Zustand } from '../../zustand'
import type { Ansicht } from '../typen'

/** What of a person can be new to somebody. */
export const ansicht = (zustand: Zustand, wer: string): Ansicht => ({
  fotos: freigegebeneFotos(zustand, wer),
  interessen: [...(meinProfil(zustand, wer).angaben.interests ?? [])],
  raeume: raeumeVon(zustand, wer).filter(istOffen),
})

/**
 * Without a former view nothing counts as new. Photos a, b then and b, c, d now give `n: 2`; rooms
 * and interests are listed themselves.
 */
export function neuigkeiten(damals: NurLesbar<Ansicht> | undefined, heute: Ansicht): Neuigkeit[] {
  if (!damals) return []
  const neu = (was: keyof Ansicht) => heute[was].filter((eines) => !damals[was].includes(eines))
  const [fotos, raeume, werte] = [neu('fotos').length, neu('raeume'), neu('interessen')]
  return [
    ...(fotos ? [{ art: 'fotos', n: fotos } as const] : []),
    ...(raeume.length ? [{ art: 'raeume', raeume } as const] : []),
    ...(werte.length ? [{ art: 'interessen', werte } as const] : []),
  ]
}
