import { TITEL_MIN } from '@/shell/grenzen'
import { startIso } from '@/shell/schreibweise/startzeit'
import { ORTE_MAX, TERMINE_MAX } from '../../grenzen'
import type { NeuerAnlass, Ortsvorschlag, Vorlage } from './typen'

/** What a member is about to propose. */
export interface Entwurf extends Pick<NeuerAnlass, 'titel' | 'text' | 'orte'> {
  termine: readonly Terminzeile[]
  oeffentlich: boolean
  stunden: number
  mindestens: string
  alle: boolean
  gewaehlte: readonly string[]
  vorlage: string
}

export interface Terminzeile {
  tag?: Date
  zeit: string
}

const OHNE_TAG: Terminzeile = { zeit: '19:00' }

export const neuerEntwurf = (vorlage: Vorlage): Entwurf => ({
  titel: vorlage.titel ?? '',
  text: '',
  termine: [OHNE_TAG, OHNE_TAG],
  orte: vorlage.orte?.length ? vorlage.orte : [{ name: '' }],
  oeffentlich: false,
  stunden: 48,
  mindestens: '0',
  alle: vorlage.einladen === undefined,
  gewaehlte: vorlage.einladen?.map(({ user_id }) => user_id) ?? [],
  vorlage: vorlage.vorlage_erlebnis_id ?? '',
})

export const terminDazu = (termine: readonly Terminzeile[]): readonly Terminzeile[] =>
  [...termine, OHNE_TAG].slice(0, TERMINE_MAX)

const benannt = (orte: readonly Ortsvorschlag[]): Ortsvorschlag[] => orte.filter(({ name }) => name.trim())

/** A business takes the place of rows that are still empty, or goes again; where all are taken it has to wait. */
export const partnerUmschalten = (
  orte: readonly Ortsvorschlag[],
  { id, name, ort }: { id: string; name: string; ort: string },
): Ortsvorschlag[] => {
  const andere = orte.filter(({ partner_id }) => partner_id !== id)
  if (andere.length < orte.length) return andere.length ? andere : [{ name: '' }]
  const neuer = { name: [name, ort].filter(Boolean).join(', '), partner_id: id }
  return [...benannt(orte), neuer].slice(0, ORTE_MAX)
}

/** The dates that have both a day and a time. */
const starts = ({ termine }: Entwurf): { start: string }[] =>
  termine.flatMap(({ tag, zeit }) => {
    const start = tag && startIso(tag, zeit)
    return start ? [{ start }] : []
  })

export const fertig = (e: Entwurf): boolean =>
  e.titel.trim().length >= TITEL_MIN &&
  starts(e).length >= 2 &&
  benannt(e.orte).length > 0 &&
  (e.alle || e.gewaehlte.length > 0)

/** Something in it would be lost. */
export const begonnen = (e: Entwurf): boolean =>
  Boolean(e.titel.trim() || e.text.trim() || e.termine.some(({ tag }) => tag) || benannt(e.orte).length)

export const alsVorschlag = (e: Entwurf): NeuerAnlass => ({
  titel: e.titel.trim(),
  text: e.text.trim(),
  termine: starts(e),
  orte: benannt(e.orte),
  oeffentlicher_ort: e.oeffentlich,
  frist_stunden: e.stunden,
  mindestens: Number.parseInt(e.mindestens, 10) || 0,
  plaetze: 10,
  alle_im_raum: e.alle,
  einladen: [...e.gewaehlte],
  vorlage_erlebnis_id: e.vorlage,
})
