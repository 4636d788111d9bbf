import type { Vorschlagspartner } from '../../src/partner/typen'
import type { Raumkategorie } from '../../src/texts/kennungen/raumkategorien'
import { bremsen } from '../bremsen'
import { nurLesen } from '../lager/beobachten'
import { zahl } from '../lesen'
import { luftlinie } from '../map/ort'
import { punktLesen } from '../map/punkt'
import { THEMENTABELLE, type Thema } from '../rooms/themen'
import { angemeldet, koerper, modul, type Ruf } from '../umgebung'
import { angebotVon } from './betriebe'

const HOECHSTENS = 30
const WEIT_KM = 50
const PUNKTE_MAX = 30

/** The topics in whose events a business has its place, by its sector. */
const PASST: Record<string, Raumkategorie[]> = {
  gastro: ['essen_trinken', 'spiele', 'freunde'],
  sport: ['sport'],
  erlebnis: ['reisen', 'sport'],
  kultur: ['kultur'],
  wellness: ['wellness'],
  unterkunft: ['reisen'],
  tiere: ['tiere'],
}

export const raeumeFuer = (hauptsparte: string): string[] =>
  Object.entries<Thema>(THEMENTABELLE).flatMap(([raum, { kategorie }]) =>
    PASST[hauptsparte]?.includes(kategorie) ? [raum] : [],
  )

/** Businesses for who plans something: near a place, or along a tour. */
export const naehe = modul()

naehe.get('/partner/naehe', angemeldet, (c) => {
  const { lat, lon, km_radius } = c.req.query()
  return antworten(c, [{ lat, lon }], km_radius)
})

naehe.post('/partner/entlang', angemeldet, async (c) => {
  const { punkte, km_radius } = await koerper<{ punkte: unknown[]; km_radius: number }>(c)
  return antworten(c, Array.isArray(punkte) ? punkte.slice(0, PUNKTE_MAX) : [], km_radius)
})

function antworten(c: Ruf, punkte: unknown[], km_radius: unknown) {
  bremsen(c, 'partnernaehe', 300)
  const km = Math.min(WEIT_KM, zahl(km_radius))
  const orte = punkte.map((punkt) => {
    const { lat, lon } = Object(punkt)
    const gelesen = punktLesen({ lat, lng: lon })
    return { lat: gelesen.lat, lon: gelesen.lng }
  })
  const nahe = Object.entries(nurLesen(c.get('zustand').partner.betriebe))
    .map(([id, betrieb]) => {
      const [lat, lon] = betrieb.punkt
      const fern = Math.min(...orte.map((ort) => luftlinie(ort, { lat, lon })))
      return { id, betrieb, lat, lon, fern }
    })
    .filter(({ fern }) => fern <= km)
    .sort((a, b) => a.fern - b.fern)
  return c.json<{ partner: Vorschlagspartner[] }>({
    partner: nahe.slice(0, HOECHSTENS).map(({ id, lat, lon, betrieb }) => ({
      ...{ id, name: betrieb.name, ort: betrieb.ort, lat, lon },
      angebot: angebotVon(betrieb),
      raeume: raeumeFuer(betrieb.hauptsparte),
    })),
  })
}
