import type { Art } from '../../src/mitteilungen/arten'
import { eintrag } from '../../src/shell/eintrag'
import { themenchat } from '../chats/themenchat'
import { anonym } from '../chats/wer'
import { nurLesen } from '../lager/beobachten'
import type { Zustand } from '../zustand'
import type { Eintrag } from './glocke'
import { fuerMitglied, type Mitteilung } from './mitteilen'
import { versenden, zuruecknehmen } from './versenden'

/**
 * Takes away what a member was told of somebody: under the bell, on their phones, and where it may be shown again. What
 * tells of an end goes on doing so, and names nobody any more. With
 * `nur` it is news of one kind, which the other has taken back.
 */
export function personVergessen(zustand: Zustand, an: string, wer: string, nur?: Art): void {
  const { push, mitteilungen } = zustand
  for (const [id, eine] of Object.entries(nurLesen(push.glocke))) {
    if (eine.an !== an || eine.wer !== wer || (nur && eine.art !== nur)) continue
    if (!namenVergessen(push.glocke[id])) delete push.glocke[id]
  }
  for (const [nummer, { wer: ueber, daten, raus, vorbei }] of fuerMitglied(mitteilungen, an)) {
    // A call names who calls in its data.
    if (![ueber, daten.von].includes(wer) || (nur && daten.art !== nur)) continue
    // Taken back just then, it would tell who the alias is.
    const chat = themenchat(zustand, an, daten.raum) ?? eintrag(zustand.chats.chats, daten.raum)
    if (anonym(chat ?? {}, wer)) continue
    const zuSehen = raus !== undefined && !vorbei
    const eine = mitteilungen[nummer]
    if (eine && namenVergessen(eine)) {
      if (zuSehen) versenden(zustand, nummer, eine, true)
      continue
    }
    if (zuSehen) zuruecknehmen(zustand, an, [nummer], daten.art === 'anruf' ? daten : undefined)
    delete mitteilungen[nummer]
  }
}

/** Answers whether it still says something without the name. */
function namenVergessen(eine?: Eintrag | Mitteilung): boolean {
  if (!eine?.ohneWer) return false
  eine.text = eine.ohneWer
  delete eine.wer
  delete eine.ohneWer
  return true
}
