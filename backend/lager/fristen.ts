import { eintrag } from '../../src/shell/eintrag'
import { jetzt } from '../uhr'
import { type NurLesbar, nurLesen } from './beobachten'
import { neben } from './neben'

/**
 * Finds the records of a table whose time has come, however many others there are. `wann` says when that is, from the
 * record alone; nothing falls due of one that has no time. A record is found until it has changed or is gone.
 */
export function fristen<T extends object>(wann: (satz: NurLesbar<T>) => number | undefined) {
  const kalenderVon = neben((ids) => ({
    geaendert: new Set(ids),
    zeiten: new Map<string, number>(),
    /** Nothing falls due before. */
    naechste: Number.POSITIVE_INFINITY,
  }))
  return (tabelle: Record<string, T>): [string, NurLesbar<T>][] => {
    const saetze: Readonly<Record<string, NurLesbar<T>>> = nurLesen(tabelle)
    const kalender = kalenderVon(saetze)
    const { geaendert, zeiten } = kalender
    for (const id of geaendert) {
      const satz = eintrag(saetze, id)
      const zeit = satz && wann(satz)
      if (zeit === undefined) zeiten.delete(id)
      else zeiten.set(id, zeit)
      kalender.naechste = Math.min(kalender.naechste, zeit ?? Number.POSITIVE_INFINITY)
    }
    geaendert.clear()
    const nun = jetzt()
    if (kalender.naechste > nun) return []
    kalender.naechste = zeiten.values().reduce((a, b) => Math.min(a, b), Number.POSITIVE_INFINITY)
    return [...zeiten].flatMap(([id, zeit]) => (zeit <= nun ? [[id, saetze[id] as NurLesbar<T>]] : []))
  }
}
