import type { GemeinsamerRaum } from '../../src/friends/typen'
import { DISKRET } from '../../src/texts/kennungen/themen'
import type { Chat } from '../chats/typen'
import { nurLesen } from '../lager/beobachten'
import { meinProfil } from '../profile/meinProfil'
import type { Zustand } from '../zustand'
import { freundeVon } from './freundschaft'

/** Rooms of which no friend learns that the member is in them: for love, health, and what is confidential. */
const VERSCHWIEGEN: readonly string[] = [
  ...DISKRET,
  'dating_fest',
  'dating_locker',
  'paare',
  'gesundheit',
  'business_launch',
]

/** A topic room that others may know the member from. */
export const istOffen = ({ art, raum = '' }: Pick<Chat, 'art' | 'raum'>): boolean =>
  art === 'thema' && !VERSCHWIEGEN.includes(raum)

/** Rooms and groups in which both are, without those of which neither speaks. */
export const gemeinsameRaeume = ({ chats }: Zustand, a: string, b: string): GemeinsamerRaum[] =>
  Object.values(nurLesen(chats.chats))
    .filter((chat) => chat.leute.includes(a) && chat.leute.includes(b))
    .filter((chat) => chat.art === 'gruppe' || istOffen(chat))
    .map(({ art, id, raum = id, name = '' }) =>
      art === 'gruppe' ? { art: 'kunde', id: id.slice(2), name } : { art: 'thema', id: raum, name },
    )

export function gemeinsameFreunde(zustand: Zustand, a: string, b: string): string[] {
  const meine = new Set(freundeVon(zustand, a))
  return freundeVon(zustand, b).filter((wer) => meine.has(wer))
}

/** The friends whom the person shares with the member, unless they keep that to themselves. */
export const gezeigteFreunde = (zustand: Zustand, ich: string, wer: string): string[] =>
  (meinProfil(zustand, wer).angaben.gemeinsame_freunde_zeigen ?? true)
    ? gemeinsameFreunde(zustand, ich, wer)
    : []

export const gemeinsameZahl = (zustand: Zustand, ich: string, wer: string): number =>
  gezeigteFreunde(zustand, ich, wer).length
