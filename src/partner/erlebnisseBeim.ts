import type { Erlebnis } from '@/experiences/typen'

export type MeinErlebnis = Pick<Erlebnis, 'id' | 'titel' | 'start' | 'ende' | 'belegt'>

/** Where the member takes part, and the others meet or stop at this business. */
export const erlebnisseBeim = (
  erlebnisse: readonly Erlebnis[] | undefined,
  betrieb: string,
): MeinErlebnis[] =>
  (erlebnisse ?? [])
    .filter(({ ich, status, vorbei, treffpunkt, zwischenhalte = [] }) => {
      const dabei = ich === 'host' || ich === 'dabei'
      return (
        dabei &&
        status === 'offen' &&
        !vorbei &&
        [treffpunkt, ...zwischenhalte].some((ort) => ort.partner_id === betrieb)
      )
    })
    .map(({ id, titel, start, ende, belegt }) => ({ id, titel, start, ende, belegt }))
