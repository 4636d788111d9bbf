import type { Snapfreund, Snapliste } from '../../../src/stories/kamera/typen'
import { chatZuZweit } from '../../chats/chat'
import { zieleVon } from '../../chats/weitergeben/verteilen'
import { engeFreunde, freundeVon } from '../../friends/freundschaft'
import { person } from '../../friends/person'
import { nurLesen } from '../../lager/beobachten'
import { serieMit } from '../../media/snaps/serien'
import { istKameraziel, keinSnap } from '../../media/snaps/ziel'
import type { Mitglied } from '../../mitglied'
import { istFreundesgruppe } from '../../rooms/runden/runde'
import type { Zustand } from '../../zustand'

const ZULETZT = 6

/** Groups of friends in which the member may write now. */
export const gruppenVon = (zustand: Zustand, ich: Mitglied) =>
  zieleVon(zustand, ich).filter(({ art, chat }) => art === 'gruppe' && istFreundesgruppe(chat))

export function empfaenger(zustand: Zustand, ich: Mitglied): Snapliste {
  const freunde = freundeVon(zustand, ich.id).filter((wer) => istKameraziel(zustand, ich, wer))
  return {
    freunde: freunde.map((wer): Snapfreund => {
      const grund = keinSnap(zustand, wer)
      const serie = serieMit(zustand, ich.id, wer)?.n
      return { ...person(zustand, wer), ...(serie && { serie }), snap: !grund, ...(grund && { grund }) }
    }),
    beste: engeFreunde(zustand, ich.id).filter((wer) => freunde.includes(wer)),
    zuletzt: freunde
      .map((wer) => ({ wer, at: letztesBild(zustand, ich.id, wer) }))
      .filter(({ at }) => at > 0)
      .sort((eine, andere) => andere.at - eine.at)
      .slice(0, ZULETZT)
      .map(({ wer }) => wer),
  }
}

/** When the member last sent them a picture. */
function letztesBild(zustand: Zustand, ich: string, wer: string): number {
  const chat = chatZuZweit(zustand, ich, wer)
  const eines = chat && nurLesen(chat).nachrichten.findLast(({ von, medium }) => von === ich && medium)
  return eines?.at ?? 0
}
