import { eintrag } from '../../src/shell/eintrag'
import { TAG } from '../bremsen'
import { blockiert } from '../chats/chat'
import { verbunden } from '../friends/verbundene'
import { geht } from '../friends/zeigen'
import { type NurLesbar, nurLesen } from '../lager/beobachten'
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

/** Who set out with a safety net keeps it until they are home, whoever blocks whom or calls it off meanwhile. */
export function unterwegs({ sicher, start, ende }: Eines, wer: string): boolean {
  const seiner = eintrag(sicher, wer)
  return seiner?.an === true && start <= jetzt() && jetzt() < ende + TAG
}

/** Those whose invitation still stands. */
export function eingeladenVon(zustand: Zustand, ich: string, { eingeladen }: Eines): string[] {
  const { von = [], nein } = eintrag(eingeladen, ich) ?? {}
  return nein ? [] : von.filter((wer) => ladenDarf(zustand, ich, wer))
}

export const ladenDarf = (zustand: Zustand, ich: string, wer: string): boolean =>
  wer !== ich && zustand.mitglieder[wer] !== undefined && !blockiert(zustand, ich, wer)

/** Planned by a few among themselves: it exists for them alone, whoever has a link to it. */
export const istPrivat = ({ runde, nurGeladene }: Pick<Eines, 'runde' | 'nurGeladene'>): boolean =>
  runde !== undefined || nurGeladene === true

/** Somebody no longer belongs there: a block parts them from its host, or they are out of the room that plans it. */
export function getrennt(zustand: Zustand, wer: string, { gastgeber, runde, nurGeladene }: Eines): boolean {
  if (gastgeber && blockiert(zustand, wer, gastgeber)) return true
  if (runde !== undefined) return !imRaum(zustand, runde, wer)
  // Among a few, whoever was the host's friend when they were asked has to be so still.
  return Boolean(nurGeladene && gastgeber && gastgeber !== wer) && !verbunden(zustand, wer, gastgeber)
}

/** Whether a private one is meant for this member. */
function imKreis(zustand: Zustand, ich: string, eines: Eines): boolean {
  const { gastgeber, nurGeladene, leute, eingeladen } = eines
  const dabei = gastgeber === ich || eintrag(leute, ich) !== undefined
  // What is over stays with those who were there.
  if (dabei && !laeuft(eines)) return true
  // Who has declined may think better of it.
  if (!dabei && nurGeladene && eintrag(eingeladen, ich) === undefined) return false
  return !getrennt(zustand, ich, eines)
}

export const imRaum = ({ chats }: Zustand, runde: string, wer: string): boolean =>
  eintrag(nurLesen(chats.chats), runde)?.leute.includes(wer) === true

/** Its host has deleted their account: the record names nobody any more. */
const verwaist = ({ mitglieder }: Zustand, { gastgeber }: Pick<Eines, 'gastgeber'>): boolean =>
  gastgeber !== undefined && !mitglieder[gastgeber]

/** Whether a member may open it, by a link, a card or an invitation, or to say that they are home. */
export const darfSehen = (zustand: Zustand, ich: string, eines: Eines): boolean =>
  unterwegs(eines, ich) || offenFuer(zustand, ich, eines)

/** Whether it is for them at all. In a protected topic that takes its tick. */
export function offenFuer(zustand: Zustand, ich: string, eines: Eines): boolean {
  const { gastgeber, raum, leute } = eines
  if (gastgeber && blockiert(zustand, ich, gastgeber)) return false
  // Whose host has left us is over, for those alone who took part.
  if (verwaist(zustand, eines) && eintrag(leute, ich)?.stand !== 'dabei') return false
  if (istPrivat(eines) && !imKreis(zustand, ich, eines)) return false
  // In a room of a protected topic is nobody who has not ticked it.
  if (eines.runde !== undefined && imRaum(zustand, eines.runde, ich)) return true
  if (!geschuetzt(eines) || raeumeVon(zustand, ich).includes(raum)) return true
  // Whoever is expected there has to know where and when; out of the topic, nothing of it stays with them afterwards.
  const dabei = gastgeber === ich || eintrag(leute, ich)?.stand === 'dabei'
  return dabei && (laeuft(eines) || angekreuzte(zustand, ich).includes(raum))
}

/**
 * Whether a member takes part, and has parted from it neither before its end nor since: to them the others talk, show
 * where they are, offer rides and add photos.
 */
export const istDort = (zustand: Zustand, wer: string, eines: Eines): boolean =>
  (eines.gastgeber === wer || eintrag(eines.leute, wer)?.stand === 'dabei') &&
  offenFuer(zustand, wer, eines) &&
  !getrennt(zustand, wer, eines)

/**
 * Whether a member comes upon it by themselves: in lists, in the deck, on the map and by hints. What a room plans that they
 * have locked away shows only where they have opened the lock (`auf`), until they take part.
 */
export function findet(zustand: Zustand, ich: string, eines: Eines, auf = false): boolean {
  if (!offenFuer(zustand, ich, eines)) return false
  if (beteiligt(eines, ich)) return true
  if (!laeuft(eines) || eintrag(eines.gemerkt, ich) === 'weg') return false
  if (eines.gastgeber && geht(zustand, eines.gastgeber)) return false
  const raumchat = eintrag(nurLesen(zustand.chats.chats), eines.runde)
  if (raumchat?.je[ich]?.gesperrt && !auf) return false
  if (istPrivat(eines)) return !eintrag(eines.eingeladen, ich)?.nein
  // A friend's word counts wherever they live and whatever they have ticked.
  if (!eintrag(eines.leute, ich) && eingeladenVon(zustand, ich, eines).length) return true
  const { raum, betrieb } = eines
  return (
    angekreuzte(zustand, ich).includes(raum) &&
    !(betrieb && wahlVon(zustand, ich).ohneAngebote.includes(raum)) &&
    inReichweite(zustand, ich, eines)
  )
}
