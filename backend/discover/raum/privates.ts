import type { Privates } from '../../../src/texts/kennungen/raumschutz'
import { nurLesen } from '../../lager/beobachten'
import type { Lager } from '../../lager/lager'
import { raeumeVon } from '../../rooms/angekreuzt'
import { privatesIn } from '../../rooms/themen'
import type { Zustand } from '../../zustand'
import { grenzenPassen } from '../geschuetzt/anvertraut'

/** The private rooms that a member lets count among everybody. */
export function freigegeben(zustand: Zustand, wer: string): string[] {
  const an = nurLesen(zustand.discover.decks)[wer]?.privat ?? []
  return an.length ? raeumeVon(zustand, wer).filter((raum) => an.includes(raum)) : []
}

/** What the two share of it: both are in the room, both have said yes, and neither's limits stand against it. */
export function privatGeteilt(lager: Lager, ich: string, wer: string): Privates[] {
  const meine = freigegeben(lager.zustand, ich)
  const beide = meine.length ? freigegeben(lager.zustand, wer).filter((raum) => meine.includes(raum)) : []
  return [...new Set(beide.flatMap((raum) => privatesIn(raum) ?? []))].filter(
    (art) => art !== 'erotik' || grenzenPassen(lager, ich, wer),
  )
}
