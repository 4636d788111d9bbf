import { mitNeuem } from '../verlauf/geladen'
import type { Stand } from './useVerlauf'

/** The chat after a load that brought only what is new: of the rest, what each load tells holds until the next. */
export function verlaufMischen<S extends Stand>(bisher: S, neues: S): S | undefined {
  const { tippt, online, serie, anrufe, fixiert, timer, stand, match_id } = neues
  const { darf_snap, kann_schreiben, beendet, nachfassen } = { ...bisher, ...neues }
  // Why the member may write no more, or may again, only the whole chat tells: the other's account may be gone.
  if (kann_schreiben !== bisher.kann_schreiben) return undefined
  return {
    ...bisher,
    ...mitNeuem(bisher, neues),
    ...{
      tippt,
      online,
      serie,
      darf_snap,
      anrufe,
      fixiert,
      timer,
      stand,
      match_id,
      kann_schreiben,
      beendet,
      nachfassen,
    },
  }
}
