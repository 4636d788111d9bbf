import { eintrag } from '../../src/shell/eintrag'
import { themenchat } from '../chats/themenchat'
import type { Zustand } from '../zustand'
import type { Mitteilung } from './mitteilen'

/** The chat that a notification is about. */
export const chatVon = (
  zustand: Zustand,
  { an, daten: { match_id, raum } }: Pick<Mitteilung, 'an' | 'daten'>,
) => themenchat(zustand, an, raum) ?? eintrag(zustand.chats.chats, match_id ?? raum)
