import { nurLesen } from '../lager/beobachten'
import { verzeichnis } from '../lager/verzeichnis'
import type { Eigenes } from '../mitglieder/jeMitglied'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import type { Angekreuzt } from './typen'

/** `kachel` is the broad choice that opens it; what was open before stays the member's own. */
export function ankreuzen({ rooms }: Zustand, wer: string, raum: string, kachel?: string): void {
  rooms.themen[wer] ??= {}
  rooms.themen[wer][raum] ??= { seit: jetzt(), ...(kachel && { kachel }) }
}

/** The topics that a member has ticked, in that order. */
export const angekreuzte = ({ rooms }: Pick<Eigenes, 'rooms'>, wer: string): string[] =>
  Object.keys(nurLesen(rooms.themen)[wer] ?? {})

/** The topics that a member is in: what they have ticked counts once it is certain that they are who they show. */
export const raeumeVon = (zustand: Zustand, wer: string): string[] =>
  nurLesen(zustand.mitglieder)[wer]?.konto.selfie_verifiziert ? angekreuzte(zustand, wer) : []

/** All who are in one of these topics. */
export const leuteIn = (zustand: Zustand, raeume: readonly string[]): string[] => {
  const alle = raeume.flatMap((raum) => nachRaum(zustand.rooms.themen, raum).map(([wer]) => wer))
  return [...new Set(alle)].filter((wer) => raeumeVon(zustand, wer).length)
}

const nachRaum = verzeichnis<Record<string, Angekreuzt>>((themen) => Object.keys(themen))
