import { eintrag } from '../../src/shell/eintrag'
import { blockiert } from '../chats/chat'
import type { NurLesbar } from '../lager/beobachten'
import { angekreuzte, raeumeVon } from '../rooms/angekreuzt'
import { istOffen } from '../rooms/themen'
import { wahlVon } from '../rooms/wahl'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { inReichweite } from './reichweite'
import type { Ereignis } from './typen'

type Eines = NurLesbar<Ereignis>

/** Nobody outside this topic learns who does what in it. */
export const geschuetzt = ({ raum }: Pick<Eines, 'raum'>): boolean => !istOffen(raum)

export const laeuft = ({ status, ende }: Pick<Eines, 'status' | 'ende'>): boolean =>
  status === 'offen' && ende > jetzt()

const beteiligt = ({ gastgeber, leute }: Eines, wer: string): boolean =>
  gastgeber === wer || !['', 'abgelehnt'].includes(eintrag(leute, wer)?.stand ?? '')

/** Whether a member may open it, by a link, a card or an invitation. In a protected topic that takes its tick. */
export function darfSehen(zustand: Zustand, ich: string, eines: Eines): boolean {
  const { gastgeber, raum } = eines
  if (gastgeber && (!zustand.mitglieder[gastgeber] || blockiert(zustand, ich, gastgeber))) return false
  return !geschuetzt(eines) || beteiligt(eines, ich) || raeumeVon(zustand, ich).includes(raum)
}

/** Whether a member comes upon it by themselves: in lists, in the deck, on the map and by hints. */
export function findet(zustand: Zustand, ich: string, eines: Eines): boolean {
  if (!darfSehen(zustand, ich, eines)) return false
  if (beteiligt(eines, ich)) return true
  const { raum, betrieb } = eines
  return (
    laeuft(eines) &&
    angekreuzte(zustand, ich).includes(raum) &&
    !(betrieb && wahlVon(zustand, ich).ohneAngebote.includes(raum)) &&
    inReichweite(zustand, ich, eines)
  )
}
