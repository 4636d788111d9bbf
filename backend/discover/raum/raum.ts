import { raumnummer } from '../../../src/shell/eigenerRaum'
import { eintrag } from '../../../src/shell/eintrag'
import { nurLesen } from '../../lager/beobachten'
import { raeumeVon } from '../../rooms/angekreuzt'
import type { Zustand } from '../../zustand'

/** Whether somebody is in a room, by its topic or its own id; without a room everybody is. */
export const imRaum = (zustand: Zustand, wer: string, raum?: string): boolean =>
  !raum ||
  raeumeVon(zustand, wer).includes(raum) ||
  Boolean(raumnummer(raum) && eintrag(nurLesen(zustand.chats.chats), raum)?.leute.includes(wer))
