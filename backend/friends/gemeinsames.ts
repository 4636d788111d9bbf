import type { GemeinsamerRaum } from '../../src/friends/typen'
import { raumnummer } from '../../src/shell/eigenerRaum'
import { chatsMit } from '../chats/chat'
import { meinProfil } from '../profile/meinProfil'
import { raeumeVon } from '../rooms/angekreuzt'
import { istOffen } from '../rooms/themen'
import { t } from '../texte'
import type { Zustand } from '../zustand'
import { freundeVon, status } from './freundschaft'

/** The topics in which both are, as far as others may know. */
export function gemeinsameThemen(zustand: Zustand, a: string, b: string): string[] {
  const seine = raeumeVon(zustand, b)
  return raeumeVon(zustand, a).filter((raum) => istOffen(raum) && seine.includes(raum))
}

/** Rooms and groups in which both are, without those of which neither speaks, or that the first has locked away. */
export const gemeinsameRaeume = (zustand: Zustand, a: string, b: string): GemeinsamerRaum[] => [
  ...gemeinsameThemen(zustand, a, b).map(
    (raum) => ({ art: 'thema', id: raum, name: t(`raum.${raum}`, raum) }) as const,
  ),
  ...chatsMit(zustand, a).flatMap(([, { id, art, name = '', leute, raum, je }]) =>
    art === 'gruppe' && !je[a]?.gesperrt && (!raum || istOffen(raum)) && leute.includes(b)
      ? [{ art: 'kunde', id: raumnummer(id) ?? id, name } as const]
      : [],
  ),
]

export const gemeinsameFreunde = (zustand: Zustand, a: string, b: string): string[] =>
  freundeVon(zustand, b).filter((wer) => status(zustand, a, wer) === 'freunde')

/** The friends whom the person shares with the member, unless they keep that to themselves. */
export const gezeigteFreunde = (zustand: Zustand, ich: string, wer: string): string[] =>
  (meinProfil(zustand, wer).angaben.gemeinsame_freunde_zeigen ?? true)
    ? gemeinsameFreunde(zustand, ich, wer)
    : []

export const gemeinsameZahl = (zustand: Zustand, ich: string, wer: string): number =>
  gezeigteFreunde(zustand, ich, wer).length
