import { raumnummer } from '../../../src/shell/eigenerRaum'
import { eintrag } from '../../../src/shell/eintrag'
import { nurLesen } from '../../lager/beobachten'
import { raeumeVon } from '../../rooms/angekreuzt'
import { themaVon } from '../../rooms/themen'
import type { Zustand } from '../../zustand'
import { mensch } from '../passung/mensch'
import { trifft } from '../passung/trifft'

/** Whether somebody is in a room, by its topic or its own id; without a room everybody is. */
export const imRaum = (zustand: Zustand, wer: string, raum?: string): boolean =>
  !raum ||
  raeumeVon(zustand, wer).includes(raum) ||
  Boolean(raumnummer(raum) && eintrag(nurLesen(zustand.chats.chats), raum)?.leute.includes(wer))

/**
 * Whom a member meets in a room. Where it isn't about love, those alone whom both want to meet in "all other rooms": what
 * they look for in love has been asked before.
 */
export function trifftImRaum(zustand: Zustand, ich: string, raum?: string): (wer: string) => boolean {
  if (!raum) return () => true
  const thema = themaVon(raum) ?? themaVon(eintrag(nurLesen(zustand.chats.chats), raum)?.raum)
  const liebe = !thema || thema.kategorie === 'dating'
  const einer = mensch(zustand, ich)
  return (wer) => {
    if (!imRaum(zustand, wer, raum)) return false
    const anderer = mensch(zustand, wer)
    return liebe || (trifft(einer, anderer, 'nur_mit') && trifft(anderer, einer, 'nur_mit'))
  }
}
