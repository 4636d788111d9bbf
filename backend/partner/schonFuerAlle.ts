import { eintrag } from '../../src/shell/eintrag'
import { TAG } from '../bremsen'
import type { Eines } from '../experiences/typen'
import { nurLesen } from '../lager/beobachten'
import type { Zustand } from '../zustand'
import { terminVon } from './anfragen'
import { ortstag } from './ortszeit'
import { lebt } from './slots'
import { gruppenanfragen, gruppenbuchungen } from './zugehoerig'

const HALBER_TAG = TAG / 2

/** Whether they are there then. */
export const beimErlebnis = ({ start, ende }: Pick<Eines, 'start' | 'ende'>, wann: number): boolean =>
  wann >= start - HALBER_TAG && wann <= ende + HALBER_TAG

/**
 * What is there for all who take part, and comes while they are there: a second one would only hold seats. Who names a
 * day and as many as there are may still mean another day or a larger table.
 */
export function schonFuerAlle(
  zustand: Zustand,
  betrieb: string,
  erlebnis: string,
  gleich?: { tag: string; personen: number },
): boolean {
  const eines = eintrag(nurLesen(zustand.experiences.erlebnisse), erlebnis)
  const { buchungen, anfragen, betriebe } = zustand.partner
  const { zone = 'UTC' } = eintrag(nurLesen(betriebe), betrieb) ?? {}
  const dort = (wann: number, personen: number) =>
    gleich
      ? gleich.tag === ortstag(wann, zone) && gleich.personen === personen
      : eines !== undefined && beimErlebnis(eines, wann)
  return (
    gruppenbuchungen(buchungen, erlebnis).some(
      ([, eine]) => eine.betrieb === betrieb && lebt(eine) && dort(eine.start, eine.personen),
    ) ||
    gruppenanfragen(anfragen, erlebnis).some(
      ([, eine]) =>
        eine.betrieb === betrieb &&
        (eine.status === 'offen' || eine.status === 'angenommen') &&
        dort(terminVon(zustand, eine), eine.personen),
    )
  )
}
