import { MINDESTALTER, TITEL_MIN } from '@/shell/grenzen'
import { startIso } from '@/shell/schreibweise/startzeit'
import type { Funktion } from '@/shell/typen'
import { ALTER_BIS } from '../grenzen'
import type { Art, Plan, Platz } from '../typen'
import { ohneVerborgenes, WERKZEUGE_LEER, type Werkzeuge, werkzeugeBody } from '../werkzeuge/werkzeuge'

export const SCHRITTE = 4
const STUNDE = 3600_000

/** What a host has filled in so far. */
export interface Entwurf {
  art: Art
  raum: string
  /** The number of the member's own room for which it is, if any. */
  kunden_raum?: string
  titel: string
  text: string
  tag?: Date
  zeit: string
  /** In hours. */
  dauer: number
  treffpunkt?: Platz
  /** The host says that the meeting point is a public place. */
  oeffentlich: boolean
  halte: readonly Platz[]
  plaetze: number
  alter: readonly [von: number, bis: number]
  teilnahme: 'anfrage' | 'sofort'
  verstanden: boolean
  werkzeuge: Werkzeuge
}

export const neuerEntwurf = (raum = '', art = ''): Entwurf => ({
  art: art === 'tour' ? art : 'treffen',
  raum,
  titel: '',
  text: '',
  zeit: '18:00',
  dauer: 3,
  oeffentlich: false,
  halte: [],
  plaetze: 8,
  alter: [MINDESTALTER, ALTER_BIS],
  teilnahme: 'anfrage',
  verstanden: false,
  werkzeuge: WERKZEUGE_LEER,
})

const start = ({ tag, zeit }: Pick<Entwurf, 'tag' | 'zeit'>): string | undefined => tag && startIso(tag, zeit)

/** The chosen moment has passed already. */
export const vorbei = (e: Pick<Entwurf, 'tag' | 'zeit'>, jetzt = Date.now()): boolean =>
  Date.parse(start(e) ?? '') <= jetzt

/** Whether the host can go on from this step. */
export function fertig(schritt: number, e: Entwurf, jetzt = Date.now()): boolean {
  switch (schritt) {
    case 1:
      return e.raum !== ''
    case 2:
      return e.titel.trim().length >= TITEL_MIN && start(e) !== undefined && !vorbei(e, jetzt)
    case 3:
      return e.treffpunkt !== undefined && (Boolean(e.treffpunkt.partner_id) || e.oeffentlich)
    default:
      return e.verstanden
  }
}

/** Another place has to be public anew. */
export const mitTreffpunkt = (e: Entwurf, treffpunkt?: Platz): Entwurf => ({
  ...e,
  treffpunkt,
  oeffentlich: false,
})

/** One end of the ages moves the other along, rather than pass it. */
export const mitAlter = (e: Entwurf, welches: 0 | 1, wert: number): Entwurf => {
  const [von, bis] = e.alter
  return { ...e, alter: welches === 0 ? [wert, Math.max(wert, bis)] : [Math.min(wert, von), wert] }
}

/** Nobody waits for more people than there are seats. */
export const mitPlaetzen = (e: Entwurf, plaetze: number): Entwurf => ({
  ...e,
  plaetze,
  werkzeuge: { ...e.werkzeuge, mindestens: Math.min(plaetze, e.werkzeuge.mindestens) },
})

const gesendet = ({ name, lat = null, lon = null, partner_id = null }: Platz): Platz => ({
  name,
  lat,
  lon,
  partner_id,
})

interface Umstaende {
  an: (funktion: Funktion) => boolean
  /** Of the host's account. */
  land: string
  /** The topic is protected. */
  geschuetzt: boolean
}

/** The draft as the back end takes it. */
export function alsPlan(e: Entwurf, { an, land, geschuetzt }: Umstaende): Plan | undefined {
  const beginn = start(e)
  if (!beginn || !e.treffpunkt) return undefined
  const werkzeuge = geschuetzt ? ohneVerborgenes(e.werkzeuge) : e.werkzeuge
  const { mehrtaegig, tage } = werkzeuge
  const stunden = mehrtaegig && an('erlebnis_werkzeuge') ? 24 * tage : e.dauer
  const wo = gesendet(e.treffpunkt)
  return {
    raum: e.raum,
    art: e.art,
    titel: e.titel.trim(),
    text: e.text.trim(),
    start: beginn,
    ende: new Date(Date.parse(beginn) + stunden * STUNDE).toISOString(),
    treffpunkt_name: wo.name,
    treffpunkt_lat: wo.lat ?? null,
    treffpunkt_lon: wo.lon ?? null,
    treffpunkt_partner_id: wo.partner_id ?? null,
    oeffentlicher_ort: e.oeffentlich || Boolean(wo.partner_id),
    zwischenhalte: e.art === 'tour' ? e.halte.map(gesendet) : [],
    plaetze: e.plaetze,
    alter_von: e.alter[0],
    alter_bis: e.alter[1],
    teilnahme: e.teilnahme,
    ...(e.kunden_raum && { kunden_raum: e.kunden_raum }),
    ...werkzeugeBody(werkzeuge, an, land),
  }
}
