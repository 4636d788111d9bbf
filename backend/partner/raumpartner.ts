import type { Raumpartner } from '../../src/partner/typen'
import { nurLesen } from '../lager/beobachten'
import { aufenthalt, kmBis, luftlinie } from '../map/ort'
import { modul } from '../umgebung'
import type { Zustand } from '../zustand'
import { raeumeFuer } from './naehe'

const HOECHSTENS = 30

/** Businesses where those of a topic can meet. */
export const raumpartner = modul()

raumpartner.get('/me/raum-partner', (c) =>
  c.json<Raumpartner>(partnerFuer(c.get('zustand'), c.get('ich').id, c.req.query('raum') ?? '')),
)

/** The nearest first; by name for whoever has no place. */
export function partnerFuer(zustand: Zustand, ich: string, raum: string) {
  const hier = aufenthalt(zustand, ich)
  const fern = ([lat, lon]: readonly [number, number]) => (hier ? luftlinie(hier.punkt, { lat, lon }) : 0)
  return {
    mit_distanz: hier !== undefined,
    partner: Object.entries(nurLesen(zustand.partner.betriebe))
      .filter(([, { hauptsparte }]) => raeumeFuer(hauptsparte).includes(raum))
      .sort(([, a], [, b]) => fern(a.punkt) - fern(b.punkt) || a.name.localeCompare(b.name))
      .slice(0, HOECHSTENS)
      .map(
        ([
          id,
          {
            name,
            kategorie,
            ort,
            punkt: [lat, lon],
          },
        ]) => ({
          ...{ id, name, kategorie, ort, km: kmBis(hier, { lat, lon }) },
        }),
      ),
  }
}
