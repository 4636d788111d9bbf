import { slotBeimErlebnis } from '@/partner/termin'
import type { Slot } from '@/partner/typen'
import { alsDatum, tag, uhr } from '@/shell/schreibweise/zeit'
import type { Erlebnis, Reservierbar } from '../typen'

type Stand = Pick<Erlebnis, 'buchungen' | 'anfragen' | 'reservieren'>

/** There is something to reserve, or reserved. */
export const hatReservierung = ({ buchungen, anfragen, reservieren }: Stand): boolean =>
  [buchungen, anfragen, reservieren].some((liste) => liste?.length)

/** What the group has at a business, or waits for. */
const gilt = ({ buchungen = [], anfragen = [] }: Stand, betrieb: Reservierbar) =>
  [...buchungen, ...anfragen].filter(
    ({ partner_id, status }) =>
      partner_id === betrieb.partner_id && ['offen', 'bestaetigt', 'angenommen'].includes(status),
  )

/** Where the group has no table yet, nor waits for an answer. */
export const nochOffen = (e: Stand): Reservierbar[] =>
  (e.reservieren ?? []).filter((betrieb) => !gilt(e, betrieb).length)

/** Where more take part by now than there are seats reserved. */
export const zuKlein = (e: Stand & Pick<Erlebnis, 'belegt'>): { name: string; personen: number }[] =>
  (e.reservieren ?? []).flatMap((betrieb) => {
    const personen = gilt(e, betrieb).reduce((summe, eine) => summe + eine.personen, 0)
    return personen && personen < e.belegt ? [{ name: betrieb.name, personen }] : []
  })

/** What is free while the group is there. */
export const passende = (slots: readonly Slot[], e: Pick<Erlebnis, 'start' | 'ende'>): Slot[] =>
  slots.filter((slot) => !slot.abgesagt && slot.frei > 0 && slotBeimErlebnis(slot, e))

/** When the experience begins, by the clock of this device. */
export function termin({ start }: Pick<Erlebnis, 'start'>): { datum: string; zeit: string } {
  const wann = alsDatum(start)
  return wann ? { datum: tag(wann), zeit: uhr(start) } : { datum: '', zeit: '' }
}
