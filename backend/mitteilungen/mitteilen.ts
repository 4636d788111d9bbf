import { randomUUID } from 'node:crypto'
import { ARTEN, type Art } from '../../src/mitteilungen/arten'
import type { Ortskundig } from '../../src/mitteilungen/push/pushZiel'
import { eintrag } from '../../src/shell/eintrag'
import type { PushDaten } from '../../src/shell/push/pushDaten'
import type { Link } from '../../src/shell/wege/zielInApp'
import { TAG } from '../bremsen'
import type { Eines } from '../experiences/typen'
import { nurLesen } from '../lager/beobachten'
import { verzeichnis } from '../lager/verzeichnis'
import { inSprache } from '../texte'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { kategorien } from './einstellungen'
import { unterDieGlocke } from './glocke'
import { ruht, vorMorgen } from './ruhe'
import { versenden } from './versenden'
import { vorAugen } from './vorAugen'

export interface Botschaft extends PushDaten {
  art: Art
  ziel?: Link
}

export interface Mitteilung {
  an: string
  /** Whom it speaks of: it goes with their account. */
  wer?: string
  /** The same news, naming nobody: what has ended stays known after a block. */
  ohneWer?: string
  daten: Botschaft
  /** The message that it quotes, or by its id the request to write or the vote. */
  nachricht?: number | string
  text: string
  /** The switch that decides about it. */
  kategorie?: string
  wann: number
  /** When it went out; the night keeps it back. */
  raus?: number
  /** Phones have been told to show it no more. */
  vorbei?: true
}

/** So many of those that went out stay for each member's browsers. */
const HOECHSTENS = 50
const TEXT_MAX = 200

/** What it is about; `wer` names whoever has caused it, and stays here with `nachricht`. */
export type Anlass = Botschaft &
  ({ art: Ortskundig } | { ziel: Link }) &
  Pick<Mitteilung, 'wer' | 'nachricht'> & {
    ohneWer?: () => string
    /** When begins what it is about; of an experience it is known. */
    beginnt?: number
  }

export const fuerMitglied = verzeichnis<Mitteilung>(({ an }) => an)

/**
 * Lets a member know, wherever in the app or outside of it they are, unless they want to hear nothing of the kind.
 * `worte` speaks their language, not that of whoever caused it. A kind with a dot, such as "erlebnis.anfrage", stands
 * under the bell as well.
 */
export function mitteilen(
  zustand: Zustand,
  an: string,
  { wer, nachricht, ohneWer: ohne, beginnt, ...daten }: Anlass,
  worte: () => string,
  kategorie: string | null = ARTEN[daten.art].schalter,
): void {
  const { mitglieder, mitteilungen } = zustand
  const [text = '', ohneWer] = [worte, ohne].map(
    (was) => was && inSprache(mitglieder[an]?.konto.language, was).slice(0, TEXT_MAX),
  )
  const mit = daten.art.includes('.')
    ? { benachrichtigung_id: unterDieGlocke(zustand, { an, wer, ohneWer, text }, daten) }
    : {}
  if (kategorie && !kategorien(zustand, an)[kategorie]) return
  if (vorAugen(zustand, an, daten)) return
  const wann = jetzt()
  const neue: Mitteilung = {
    an,
    ...(wer && { wer }),
    ...(ohneWer && { ohneWer }),
    daten: { ...daten, ...mit },
    ...(nachricht && { nachricht }),
    text,
    wann,
    ...(gehtRaus(zustand, daten, beginnt) && { raus: wann }),
    ...(kategorie && { kategorie }),
  }
  platzMachen(zustand, neue)
  const nummer = randomUUID()
  mitteilungen[nummer] = neue
  if (neue.raus !== undefined) versenden(zustand, nummer, neue)
}

/** The night keeps back what can wait. */
function gehtRaus(zustand: Zustand, { art, erlebnis_id }: Botschaft, beginnt?: number): boolean {
  const { nachts } = ARTEN[art]
  if (nachts || !ruht()) return true
  const eines = eintrag(nurLesen(zustand.experiences.erlebnisse), erlebnis_id)
  const um = beginnt ?? (eines && haeltWach(eines) ? eines.start : undefined)
  return nachts === undefined && um !== undefined && vorMorgen(um)
}

/** While it lasts news of it can't wait; on a journey of several days people sleep. */
const haeltWach = ({ start, ende }: Eines): boolean =>
  ende > jetzt() && (start > jetzt() || ende - start < TAG)

/** The oldest that went out goes. What waits for the morning stays, unless this one tells the latest of the same chat. */
function platzMachen({ mitteilungen }: Zustand, neue: Mitteilung): void {
  const seine = fuerMitglied(mitteilungen, neue.an)
  const chat = thema(neue)
  let zuviel = 1 - HOECHSTENS
  for (const [, { raus }] of seine) if (raus !== undefined) zuviel++
  for (const [nummer, eine] of seine) {
    const weg = eine.raus === undefined ? chat && thema(eine) === chat : zuviel-- > 0
    if (weg) delete mitteilungen[nummer]
  }
}

/** What happens in a chat, by kind: the latest of it is enough in the morning. */
export function thema({ an, kategorie, daten: { art, match_id, raum } }: Mitteilung): string | undefined {
  const chat = match_id ?? raum
  return chat && [an, art, kategorie, chat].join(' ')
}
