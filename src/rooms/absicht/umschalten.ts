import { umgeschaltet } from '@/shell/umgeschaltet'
import type { Absichtswahl } from '../typen'

/** The same record after a tap on an answer. */
export const beantwortet = (bisher: Absichtswahl, kachel: string, raum: string): Absichtswahl => ({
  ...bisher,
  nachfragen: bisher.nachfragen?.map((eine) =>
    eine.kachel === kachel
      ? {
          ...eine,
          gewaehlt: umgeschaltet(eine.gewaehlt ?? [], raum),
          optionen: eine.optionen.map((option) =>
            option.raum === raum ? { ...option, aktiv: !eine.gewaehlt?.includes(raum) } : option,
          ),
        }
      : eine,
  ),
})
