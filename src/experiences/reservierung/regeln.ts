import { slotBeimErlebnis } from '@/partner/termin'
import type { Slot } from '@/partner/typen'
import { alsDatum, tag, uhr } from '@/shell/schreibweise/zeit'
import type { Erlebnis, Reservierbar } from '../typen'

type Stand = Pick<Erlebnis, 'buchungen' | 'anfragen' | 'reservieren'>

/** There is something to reserve, or reserved. */
export const hatReservierung = ({ buchungen, anfragen, reservieren }: Stand): boolean =>
  [buchungen, anfragen, reservieren].some((liste) => liste?.length)

/** Where the group has no table yet, nor waits for an answer. */
export function nochOffen({ buchungen = [], anfragen = [], reservieren = [] }: Stand): Reservierbar[] {
  const vergeben = [...buchungen, ...anfragen]
    .filter(({ status }) => ['offen', 'bestaetigt', 'angenommen'].includes(status))
    .map(({ partner_id }) => partner_id)
  return reservieren.filter(({ partner_id }) => !vergeben.includes(partner_id))
}

/** What is free while the group is there. */
export const passende = (slots: readonly Slot[], e: Pick<Erlebnis, 'start' | 'ende'>): Slot[] =>
  slots.filter((slot) => !slot.abgesagt && slot.frei > 0 && slotBeimErlebnis(slot, e))

/** When the experience begins, by the clock of this device. */
export function termin({ start }: Pick<Erlebnis, 'start'>): { datum: string; zeit: string } {
  const wann = alsDatum(start)
  return wann ? { datum: tag(wann), zeit: uhr(start) } : { datum: '', zeit: '' }
}
