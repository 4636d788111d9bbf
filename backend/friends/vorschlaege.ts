import type { Freundesvorschlag } from '../../src/friends/typen'
import { nameVon } from '../chats/wer'
import { bekannteAus } from '../experiences/bekannte'
import { nurLesen } from '../lager/beobachten'
import { leuteIn, raeumeVon } from '../rooms/angekreuzt'
import { istOffen } from '../rooms/themen'
import type { Zustand } from '../zustand'
import { beziehungen, freundeVon } from './freundschaft'
import { gemeinsameRaeume, gemeinsameThemen, gemeinsameZahl } from './gemeinsames'
import { personFuer } from './person'
import { geht, verstecktVor } from './zeigen'
import { vorbeiMit } from './zueinander'

const HOECHSTENS = 20

/** Whom the member may know: from open rooms and experiences, and as friends of friends. */
export function vorschlaege(zustand: Zustand, ich: string): Freundesvorschlag[] {
  const erlebnisse = bekannteAus(zustand, ich)
  const freundesfreunde = new Set(freundeVon(zustand, ich).flatMap((freund) => freundeVon(zustand, freund)))
  const bekannte = new Set([
    ...erlebnisse.flat(),
    ...leuteIn(zustand, raeumeVon(zustand, ich).filter(istOffen)),
    ...freundesfreunde,
  ])
  return [...bekannte]
    .filter(vorzuschlagen(zustand, ich))
    .map((wer) => ({
      wer,
      name: nameVon(zustand, wer),
      // Thousands may share a room with the member: only of these some are friends in common.
      ...verbindung(zustand, ich, wer, freundesfreunde.has(wer)),
    }))
    .sort((a, b) => naehe(b) - naehe(a) || a.name.localeCompare(b.name))
    .slice(0, HOECHSTENS)
    .map(({ wer, ...einer }) => ({
      ...einer,
      ...personFuer(zustand, ich, wer),
      gemeinsame_raeume: gemeinsameRaeume(zustand, ich, wer),
      aus_event: erlebnisse.some((leute) => leute.includes(wer)),
    }))
}

function vorzuschlagen(zustand: Zustand, ich: string): (wer: string) => boolean {
  const [bisher, ende] = [beziehungen(zustand, ich), vorbeiMit(zustand, ich)]
  const ausgeblendet = nurLesen(zustand.friends.ausgeblendet)[ich] ?? {}
  return (wer) =>
    wer !== ich &&
    !bisher.has(wer) &&
    !ausgeblendet[wer] &&
    !geht(zustand, wer) &&
    !verstecktVor(zustand, wer, ich) &&
    !ende(wer)
}

function verbindung(zustand: Zustand, ich: string, wer: string, freundesfreund: boolean) {
  const raeume = gemeinsameThemen(zustand, ich, wer)
  return {
    gemeinsame_freunde: freundesfreund ? gemeinsameZahl(zustand, ich, wer) : 0,
    gemeinsame_raeume_n: raeume.length,
    aus_raum: raeume[0] && `thema:${raeume[0]}`,
  }
}

const naehe = ({ gemeinsame_freunde, gemeinsame_raeume_n }: ReturnType<typeof verbindung>): number =>
  2 * gemeinsame_freunde + gemeinsame_raeume_n
