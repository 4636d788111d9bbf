import { slotBeimErlebnis, slotTag, slotUhr, terminBeimErlebnis } from '@/partner/termin'
import type { PartnerAnfrage, PartnerBuchung, Slot } from '@/partner/typen'
import { alsDatum, datumText, tag, uhr } from '@/shell/schreibweise/zeit'
import type { Geladenes } from '../erlebnis/useErlebnis'
import type { Erlebnis, Reservierbar } from '../typen'

type Liste = Pick<Erlebnis, 'buchungen' | 'anfragen' | 'reservieren'>
type Stand = Liste & Pick<Erlebnis, 'start' | 'ende'>

/** There is something to reserve, or reserved. */
export const hatReservierung = ({ buchungen, anfragen, reservieren }: Liste): boolean =>
  [buchungen, anfragen, reservieren].some((liste) => liste?.length)

const amTermin = (v: PartnerAnfrage | PartnerBuchung): { datum: string; zeit?: string } =>
  'datum' in v ? v : { datum: slotTag(v), zeit: slotUhr(v) }

const lebende = ({ buchungen = [], anfragen = [] }: Liste) =>
  [...buchungen, ...anfragen].filter(({ status }) => ['offen', 'bestaetigt', 'angenommen'].includes(status))

/** What the group has at a business while it is there, or waits for. */
const gilt = (e: Stand, betrieb: Reservierbar) =>
  lebende(e).filter((v) => v.partner_id === betrieb.partner_id && terminBeimErlebnis(amTermin(v), e))

/** What is reserved for another day than the experience's: "Café Lindenhof · 07.01.2027 20:00". */
export const andererTag = (e: Stand): { betrieb: string; wann: string }[] =>
  lebende(e).flatMap((v) => {
    const termin = amTermin(v)
    if (terminBeimErlebnis(termin, e)) return []
    return [{ betrieb: v.partner, wann: [datumText(termin.datum), termin.zeit].filter(Boolean).join(' ') }]
  })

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

/** They are at this business when the experience begins; at a stop, or once on the way, it takes another time. */
export const mitAllen = (e: Pick<Geladenes, 'treffpunkt' | 'begonnen'>, betrieb: string): boolean =>
  !e.begonnen && String(e.treffpunkt.partner_id) === betrieb
