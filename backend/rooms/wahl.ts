import { type NurLesbar, nurLesen } from '../lager/beobachten'
import { jeMitglied } from '../mitglieder/jeMitglied'
import type { Zustand } from '../zustand'
import { angekreuzte, raeumeVon } from './angekreuzt'
import { istFreizeit, themaVon, warnt } from './themen'
import type { Raumwahl } from './typen'

export const KEINE_WAHL: Raumwahl = {
  interessen: false,
  radar: false,
  gesehen: {},
  ohneAngebote: [],
  ohneMeldung: [],
  kacheln: [],
}

export const wahlVon = ({ rooms }: Zustand, wer: string): NurLesbar<Raumwahl> =>
  nurLesen(rooms.wahl)[wer] ?? KEINE_WAHL

/** The same to be changed; made on first use. */
export function wahlAendern({ rooms }: Zustand, wer: string): Raumwahl {
  rooms.wahl[wer] ??= structuredClone(KEINE_WAHL)
  return rooms.wahl[wer]
}

/** A room that warns takes its members off the radar, until they want it otherwise. */
export const nimmtVomRadar = jeMitglied((eigenes, wer) =>
  angekreuzte(eigenes, wer).some((raum) => {
    const thema = themaVon(raum)
    return thema !== undefined && warnt(thema)
  }),
)

export const aufDemRadar = (zustand: Zustand, wer: string): boolean =>
  !nimmtVomRadar(zustand, wer) || wahlVon(zustand, wer).radar

/** The rooms that everybody may read among the member's interests. */
export const gezeigteRaeume = (zustand: Zustand, wer: string): string[] =>
  wahlVon(zustand, wer).interessen ? raeumeVon(zustand, wer).filter(istFreizeit) : []
