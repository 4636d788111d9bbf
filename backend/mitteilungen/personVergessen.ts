import type { Art } from '../../src/mitteilungen/arten'
import { eintrag } from '../../src/shell/eintrag'
import { themenchat } from '../chats/themenchat'
import { anonym } from '../chats/wer'
import { nurLesen } from '../lager/beobachten'
import type { Zustand } from '../zustand'
import { fuerMitglied } from './mitteilen'
import { zuruecknehmen } from './versenden'

/**
 * Takes away what a member was told of somebody: under the bell, on their phones, and where it may be shown again. With
 * `nur` it is news of one kind, which the other has taken back.
 */
export function personVergessen(zustand: Zustand, an: string, wer: string, nur?: Art): void {
  const { push, mitteilungen } = zustand
  for (const [id, eine] of Object.entries(nurLesen(push.glocke))) {
    if (eine.an === an && eine.wer === wer && (!nur || eine.art === nur)) delete push.glocke[id]
  }
  for (const [nummer, { wer: ueber, daten, raus, vorbei }] of fuerMitglied(mitteilungen, an)) {
    // A call names who calls in its data.
    if (![ueber, daten.von].includes(wer) || (nur && daten.art !== nur)) continue
    // Taken back just then, it would tell who the alias is.
    const chat = themenchat(zustand, an, daten.raum) ?? eintrag(zustand.chats.chats, daten.raum)
    if (anonym(chat ?? {}, wer)) continue
    if (raus !== undefined && !vorbei) {
      zuruecknehmen(zustand, an, [nummer], daten.art === 'anruf' ? daten : undefined)
    }
    delete mitteilungen[nummer]
  }
}
