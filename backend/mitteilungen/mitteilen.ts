import type { PushDaten } from '../../src/shell/pushDaten'
import { inSprache } from '../texte'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { kategorien } from './einstellungen'
import { unterDieGlocke } from './glocke'
import { kategorieVon } from './kategorie'
import { ruht } from './ruhe'
import { versenden } from './versenden'
import { vorAugen } from './vorAugen'

export interface Mitteilung {
  an: string
  /** Whom it speaks of: it goes with their account. */
  wer?: string
  daten: PushDaten
  text: string
  /** The switch that decides about it. */
  kategorie?: string
  wann: number
  /** When it went out; the night keeps it back. */
  raus?: number
}

const HOECHSTENS = 500
const TEXT_MAX = 200

/** What it is about; `wer` names whoever has caused it, and stays here. */
type Anlass = PushDaten & Pick<Mitteilung, 'wer'>

/**
 * Lets a member know, wherever in the app or outside of it they are, unless they want to hear nothing of the kind.
 * `worte` speaks their language, not that of whoever caused it. A kind with a dot, such as "erlebnis.anfrage", stands
 * under the bell as well. The oldest make room.
 */
export function mitteilen(
  zustand: Zustand,
  an: string,
  { wer, ...daten }: Anlass,
  worte: () => string,
  kategorie = kategorieVon(daten.art),
): void {
  const { mitglieder, mitteilungen } = zustand
  const text = inSprache(mitglieder[an]?.konto.language, worte).slice(0, TEXT_MAX)
  const mit = daten.art.includes('.')
    ? { benachrichtigung_id: unterDieGlocke(zustand, { an, wer, text }, daten) }
    : {}
  if (kategorie && !kategorien(zustand, an)[kategorie]) return
  if (vorAugen(zustand, an, daten)) return
  const nummer = Number(Object.keys(mitteilungen).at(-1) ?? 0) + 1
  mitteilungen[nummer] = {
    an,
    ...(wer && { wer }),
    daten: { ...daten, ...mit },
    text,
    wann: jetzt(),
    ...(kategorie && { kategorie }),
  }
  if (!ruht(daten.art)) hinaus(zustand, `${nummer}`)
  delete mitteilungen[nummer - HOECHSTENS]
}

/** From now on the member's devices show it; `verdeckt` keeps its words back. */
export function hinaus(zustand: Zustand, nummer: string, verdeckt = false): void {
  const eine = zustand.mitteilungen[nummer]
  if (!eine) return
  if (verdeckt) eine.text = ''
  eine.raus = jetzt()
  versenden(zustand, nummer, eine)
}
