import type { Kachel } from '../../../src/texts/kennungen/kacheln'
import type { Raumkategorie } from '../../../src/texts/kennungen/raumkategorien'
import { THEMENTABELLE, type Thema } from '../themen'

interface Dahinter {
  /** What it is called where the app has no name for it. */
  kategorie: Raumkategorie
  raeume: readonly (keyof typeof THEMENTABELLE)[]
  /** So many of them open with the tap; the others by an answer. */
  gleich: number
}

/** The topics behind each broad choice. */
export const DAHINTER: Readonly<Record<Kachel, Dahinter>> = {
  daten: {
    kategorie: 'dating',
    raeume: ['dating_fest', 'dating_locker', 'langsam'],
    // Nobody is taken for a kind of love that they have not named.
    gleich: 0,
  },
  leute_treffen: {
    kategorie: 'freunde',
    raeume: ['freundschaft', 'essen', 'ausgang', 'konzerte', 'theater_kino', 'veranstaltungen', 'gespraech'],
    gleich: 1,
  },
  touren_reisen: {
    kategorie: 'reisen',
    raeume: ['tagesausflug', 'toeff', 'velo', 'wandern', 'roadtrip', 'reisebegleitung', 'ferien'],
    gleich: 1,
  },
  jassen_spiele: {
    kategorie: 'spiele',
    raeume: ['jassen', 'brettspiele', 'gaming', 'musik', 'fotografie', 'hobby'],
    gleich: 2,
  },
  business: {
    kategorie: 'business',
    raeume: [
      'business_alle',
      'business_gruender',
      'business_kmu',
      'business_vertrieb',
      'business_affiliate',
      'business_marketing',
      'business_digital',
      'business_handwerk',
    ],
    gleich: 1,
  },
}

/** Lists the protected rooms, each of which opens by a consent of its own and never from here. */
export const MEHR = 'mehr'

export const GESCHUETZTE = Object.entries<Thema>(THEMENTABELLE).flatMap(([raum, { schutz }]) =>
  schutz ? [raum] : [],
)
