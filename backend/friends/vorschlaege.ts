import type { Freundesvorschlag } from '../../src/friends/typen'
import { bekannteAus } from '../experiences/bekannte'
import { leuteIn, raeumeVon } from '../rooms/angekreuzt'
import { istOffen } from '../rooms/themen'
import type { Zustand } from '../zustand'
import { freundeVon, status } from './freundschaft'
import { gemeinsameRaeume, gemeinsameThemen, gemeinsameZahl } from './gemeinsames'
import { personFuer } from './person'
import { geht, verstecktVor } from './zeigen'
import { vorbei } from './zueinander'

const HOECHSTENS = 20

/** Whom the member may know: from open rooms and experiences, and as friends of friends. */
export function vorschlaege(zustand: Zustand, ich: string): Freundesvorschlag[] {
  const erlebnisse = bekannteAus(zustand, ich)
  const bekannte = new Set([
    ...erlebnisse.flat(),
    ...leuteIn(zustand, raeumeVon(zustand, ich).filter(istOffen)),
    ...freundeVon(zustand, ich).flatMap((freund) => freundeVon(zustand, freund)),
  ])
  bekannte.delete(ich)
  return [...bekannte]
    .filter((wer) => vorzuschlagen(zustand, ich, wer))
    .map((wer) => ({ ...personFuer(zustand, ich, wer), ...verbindung(zustand, ich, wer) }))
    .sort((a, b) => naehe(b) - naehe(a) || a.name.localeCompare(b.name))
    .slice(0, HOECHSTENS)
    .map((einer) => ({
      ...einer,
      gemeinsame_raeume: gemeinsameRaeume(zustand, ich, einer.user_id),
      aus_event: erlebnisse.some((leute) => leute.includes(einer.user_id)),
    }))
}

const vorzuschlagen = (zustand: Zustand, ich: string, wer: string): boolean =>
  !geht(zustand, wer) &&
  !verstecktVor(zustand, wer, ich) &&
  status(zustand, ich, wer) === 'keins' &&
  !zustand.friends.ausgeblendet[ich]?.[wer] &&
  !vorbei(zustand, ich, wer)

function verbindung(zustand: Zustand, ich: string, wer: string) {
  const raeume = gemeinsameThemen(zustand, ich, wer)
  return {
    gemeinsame_freunde: gemeinsameZahl(zustand, ich, wer),
    gemeinsame_raeume_n: raeume.length,
    aus_raum: raeume[0] && `thema:${raeume[0]}`,
  }
}

const naehe = ({ gemeinsame_freunde, gemeinsame_raeume_n }: ReturnType<typeof verbindung>): number =>
  2 * gemeinsame_freunde + gemeinsame_raeume_n
