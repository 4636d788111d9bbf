import { alsDatum } from '@/shell/schreibweise/zeit'
import { sprache } from '@/shell/texte'
import type { Chatart } from '../chatart'
import { BEARBEITEN_MS } from '../grenzen'
import { hatWorte } from '../hatWorte'
import { inhaltVon } from '../inhalt/inhalte'
import type { Nachricht } from '../typen'
import { weiterbar } from '../weiterleiten/weiterbar'

interface Wahl {
  gewaehlt: readonly Nachricht[]
  /** The only one selected, unless it is deleted. */
  eine?: Nachricht
  darfSchreiben: boolean
}

/** What can be done with the messages selected, and when. */
const REGELN = {
  antworten: ({ eine, darfSchreiben }: Wahl) => eine && darfSchreiben,
  markieren: ({ gewaehlt }: Wahl) => gewaehlt.some(({ geloescht }) => !geloescht),
  loeschen: ({ gewaehlt }: Wahl) => gewaehlt.length > 0,
  weiterleiten: ({ gewaehlt }: Wahl) => gewaehlt.length > 0 && gewaehlt.every(weiterbar),
  info: ({ eine }: Wahl) => eine?.von_mir,
  kopieren: ({ gewaehlt }: Wahl) => gewaehlt.some(hatWorte),
  fixieren: ({ eine, darfSchreiben }: Wahl) => eine && darfSchreiben,
  uebersetzen: ({ eine }: Wahl) => (eine?.text || hoerbar(eine)) && !eine?.uebersetzungen?.[sprache],
  abschreiben: ({ eine }: Wahl) => hoerbar(eine) && !eine?.medium?.abschrift,
  speichern: ({ eine }: Wahl) => eine?.medium?.speichern,
  bearbeiten: ({ eine, darfSchreiben }: Wahl) => eine && darfSchreiben && bearbeitbar(eine),
}

export type Tat = keyof typeof REGELN | 'melden'

export function moeglich(gewaehlt: readonly Nachricht[], darfSchreiben: boolean): Tat[] {
  const eine = gewaehlt.length === 1 && !gewaehlt[0]?.geloescht ? gewaehlt[0] : undefined
  const wahl = { gewaehlt, eine, darfSchreiben }
  return (Object.keys(REGELN) as (keyof typeof REGELN)[]).filter((tat) => REGELN[tat](wahl))
}

/** Whether this kind of chat knows it at all; some need nothing of it. */
export const bietet = (art: Chatart, tat: Tat): boolean =>
  tat === 'antworten' || tat === 'kopieren' || tat === 'speichern' || art[tat] !== undefined

/** A voice message that is still there. */
const hoerbar = (nachricht?: Nachricht): boolean =>
  nachricht?.medium?.art === 'sprache' && nachricht.medium.sichtbar !== false

function bearbeitbar(nachricht: Nachricht): boolean {
  const { at, von_mir, text } = nachricht
  const alter = Date.now() - (alsDatum(at)?.getTime() ?? 0)
  return von_mir && Boolean(text) && !inhaltVon(nachricht) && alter < BEARBEITEN_MS
}

/** Then a tap on the star takes them all away. */
export const alleMarkiert = (gewaehlt: readonly Nachricht[]): boolean =>
  gewaehlt.every(({ markiert, geloescht }) => markiert || geloescht)
