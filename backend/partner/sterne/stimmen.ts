import { neueId } from '../../kennung'
import type { NurLesbar } from '../../lager/beobachten'
import { verzeichnis } from '../../lager/verzeichnis'
import type { Zustand } from '../../zustand'
import type { Betrieb } from '../typen'

/** What a member thinks of a business: one voice, however often they were there. */
export interface Stimme {
  von: string
  betrieb: string
  sterne: number
}

const stimmenFuer = verzeichnis<Stimme>(({ betrieb }) => betrieb)

/** What they say last counts. */
export function stimmeGeben({ partner }: Zustand, von: string, betrieb: string, sterne: number): void {
  const schon = stimmenFuer(partner.stimmen, betrieb).find(([, eine]) => eine.von === von)
  partner.stimmen[schon?.[0] ?? neueId()] = { von, betrieb, sterne }
}

/** All voices, with what the business has besides. */
export function sterneVon({ partner }: Zustand, id: string, { sterne }: NurLesbar<Pick<Betrieb, 'sterne'>>) {
  // Two accounts that became one have one voice.
  const je = new Map(stimmenFuer(partner.stimmen, id).map(([, eine]) => [eine.von, eine.sterne]))
  return {
    summe: [...je.values()].reduce((summe, n) => summe + n, sterne.summe),
    anzahl: sterne.anzahl + je.size,
  }
}
