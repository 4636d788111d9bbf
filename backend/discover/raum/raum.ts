import { eintrag } from '../../../src/shell/eintrag'
import { nurLesen } from '../../lager/beobachten'
import type { Zustand } from '../../zustand'
import { raeumeVon } from './privates'

/** Whether somebody is in a room, by its topic or its own id; without a room everybody is. */
export const imRaum = (zustand: Zustand, wer: string, raum?: string): boolean =>
  !raum ||
  raeumeVon(zustand, wer).includes(raum) ||
  Boolean(raum.startsWith('k_') && eintrag(nurLesen(zustand.chats.chats), raum)?.leute.includes(wer))
