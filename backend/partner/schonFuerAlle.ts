import { eintrag } from '../../src/shell/eintrag'
import { TAG } from '../bremsen'
import { nurLesen } from '../lager/beobachten'
import type { Zustand } from '../zustand'
import { terminVon } from './anfragen'
import { lebt } from './slots'
import { gruppenanfragen, gruppenbuchungen } from './zugehoerig'

const HALBER_TAG = TAG / 2

/** What is there for all who take part, and comes while they are there: a second one would only hold seats. */
export function schonFuerAlle(zustand: Zustand, betrieb: string, erlebnis: string): boolean {
  const eines = eintrag(nurLesen(zustand.experiences.erlebnisse), erlebnis)
  const { buchungen, anfragen } = zustand.partner
  const dort = (wann: number) =>
    eines !== undefined && wann >= eines.start - HALBER_TAG && wann <= eines.ende + HALBER_TAG
  return (
    gruppenbuchungen(buchungen, erlebnis).some(
      ([, eine]) => eine.betrieb === betrieb && lebt(eine) && dort(eine.start),
    ) ||
    gruppenanfragen(anfragen, erlebnis).some(
      ([, eine]) =>
        eine.betrieb === betrieb &&
        (eine.status === 'offen' || eine.status === 'angenommen') &&
        dort(terminVon(zustand, eine)),
    )
  )
}
