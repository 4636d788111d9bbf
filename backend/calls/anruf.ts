import type { Anrufstatus } from '../../src/calls/typen'
import { Abweisung } from '../Abweisung'
import { zueinander } from '../friends/zueinander'
import { neueId } from '../kennung'
import type { Mitglied } from '../mitglied'
import { t } from '../texte'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { istFort } from './fort'
import { KLINGELT_MS, RUFT_MS, STUMM_MS } from './fristen'
import { ausGruppenanrufen, imGruppenanruf } from './gruppe/gruppenanruf'
import type { Anruf } from './typen'

export const laufende = ({ calls }: Zustand): Anruf[] => Object.values(calls.laufend)

/** Busy is who talks or rings somebody. Whoever is only being rung can still be reached: the second call waits. */
const beschaeftigt = ({ von, an, status }: Anruf, wer: string): boolean =>
  von === wer || (an === wer && status === 'angenommen')

/** Begins to ring. The call stands in both histories even if the other is busy. */
export function anrufen(
  zustand: Zustand,
  { id: ich }: Mitglied,
  { id: wer }: Mitglied,
  video: boolean,
): Anruf {
  const neu: Anruf = { id: neueId(), von: ich, an: wer, video, status: 'klingelt', beginn: jetzt() }
  // A call between the two is none that keeps them busy: the caller has left it, or lost it with a window.
  // Both have called at once: this one joins the call that rings for them.
  const ihrer = laufende(zustand).some(
    ({ von, an, status }) => von === wer && an === ich && status === 'klingelt',
  )
  if (ihrer) throw besetzt()
  const redet = laufende(zustand).some((einer) => beschaeftigt(einer, wer) && !beschaeftigt(einer, ich))
  if (redet || imGruppenanruf(zustand, wer)) {
    enden(zustand, neu, 'besetzt')
    throw besetzt()
  }
  verlassen(zustand, ich)
  zustand.calls.laufend[neu.id] = neu
  return neu
}

const besetzt = () => new Abweisung(409, t('wa.besetzt', 'Besetzt'))

/** The first device to accept has the call. */
export function annehmen(zustand: Zustand, anruf: Anruf): void {
  if (anruf.status !== 'klingelt') {
    throw new Abweisung(409, t('abw.anruf_vorbei', 'Dieser Anruf klingelt nicht mehr.'))
  }
  verlassen(zustand, anruf.an, anruf)
  anruf.status = 'angenommen'
  anruf.angenommen = jetzt()
}

/** A side hangs up: while it rings the caller gives up, or the other declines. */
export function auflegen(zustand: Zustand, anruf: Anruf, wer: string): void {
  if (anruf.ende) return
  const klingelt = anruf.von === wer ? 'verpasst' : 'abgelehnt'
  enden(zustand, anruf, anruf.status === 'klingelt' ? klingelt : 'beendet')
}

/** Nobody has two calls: whoever begins one has left the others, and is busy for those that ring. */
export function verlassen(zustand: Zustand, wer: string, fuer?: { id: string }): void {
  for (const anruf of laufende(zustand)) {
    if (anruf.id === fuer?.id) continue
    if (beschaeftigt(anruf, wer)) auflegen(zustand, anruf, wer)
    else if (anruf.an === wer) enden(zustand, anruf, 'besetzt')
  }
  ausGruppenanrufen(zustand, wer, fuer?.id)
}

function enden({ calls }: Zustand, anruf: Anruf, status: Anrufstatus): void {
  calls.anrufe[anruf.id] = { ...anruf, status, ende: jetzt() }
  delete calls.laufend[anruf.id]
  delete calls.kaesten[anruf.id]
}

/** Whoever blocks the other, or ends what they had, doesn't go on talking with them either. */
function getrennt(zustand: Zustand, { von, an }: Anruf): boolean {
  const sind = zueinander(zustand, von, an)
  return sind === 'blockiert' || (sind !== 'verbunden' && !zustand.mitglieder[an]?.teamrolle)
}

/** Ends what has rung for too long, and calls that a side has dropped out of. */
export function anrufeFaellig(zustand: Zustand): void {
  for (const anruf of laufende(zustand)) {
    if (getrennt(zustand, anruf)) {
      auflegen(zustand, anruf, anruf.von)
      continue
    }
    const { gefragt } = kasten(zustand, anruf)
    const fort = (wer: string) => {
      const ruft = wer === anruf.von && (anruf.status === 'klingelt' || gefragt[wer]?.durch === undefined)
      return istFort(zustand, gefragt, wer, ruft ? RUFT_MS : STUMM_MS) !== undefined
    }
    if (anruf.status === 'klingelt') {
      if (fort(anruf.von) || jetzt() - anruf.beginn >= KLINGELT_MS) enden(zustand, anruf, 'verpasst')
    } else if ([anruf.von, anruf.an].some(fort)) enden(zustand, anruf, 'beendet')
  }
}

export function kasten({ calls }: Zustand, { id }: Anruf) {
  calls.kaesten[id] ??= { signale: [], nummer: 0, gefragt: {} }
  return calls.kaesten[id]
}
