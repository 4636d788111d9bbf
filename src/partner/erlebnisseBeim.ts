import type { Erlebnis } from '@/experiences/typen'

export type MeinErlebnis = Pick<Erlebnis, 'id' | 'titel' | 'start' | 'ende'>

/** Where the member takes part and the others meet at this business. */
export const erlebnisseBeim = (
  erlebnisse: readonly Erlebnis[] | undefined,
  betrieb: string,
): MeinErlebnis[] =>
  (erlebnisse ?? [])
    .filter(({ ich, status, vorbei, treffpunkt }) => {
      const dabei = ich === 'host' || ich === 'dabei'
      return dabei && status === 'offen' && !vorbei && treffpunkt.partner_id === betrieb
    })
    .map(({ id, titel, start, ende }) => ({ id, titel, start, ende }))
