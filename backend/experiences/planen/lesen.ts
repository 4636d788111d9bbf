import {
  ALTER_BIS,
  BESCHREIBUNG_MAX,
  FRIST_STUNDEN_MAX,
  HALTE_MAX,
  KOSTEN_TEXT_MAX,
  TAGE_MAX,
  UNTERKUNFT_MAX,
} from '../../../src/experiences/grenzen'
import {
  ARTEN,
  type Halt,
  type Kosten,
  NIVEAUS,
  type Plan,
  type Reichweite,
} from '../../../src/experiences/typen'
import { eintrag } from '../../../src/shell/eintrag'
import { MINDESTALTER, PLAETZE_MAX, TITEL_MAX, TITEL_MIN, TREFFPUNKT_MAX } from '../../../src/shell/grenzen'
import { Abweisung } from '../../Abweisung'
import { TAG } from '../../bremsen'
import { text, wahr, zahl } from '../../lesen'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import type { Ereignis } from '../typen'
import { stadtIn } from './ungefaehr'

const STUNDE = 3600_000
const VORAUS_MAX = 366 * TAG

type Felder = Partial<Record<string, unknown>>

export const unlesbar = () => new Abweisung(400, t('abw.angabe', 'Diese Angabe können wir so nicht lesen.'))

export const kurz = (wert: unknown, hoechstens: number): string => text(wert).trim().slice(0, hoechstens)

export function einesVon<T extends string>(wert: unknown, moegliche: readonly T[]): T {
  const gewaehlt = moegliche.find((eine) => eine === wert)
  if (gewaehlt === undefined) throw unlesbar()
  return gewaehlt
}

export function ganze(wert: unknown, von: number, bis: number): number {
  const gelesen = zahl(wert)
  if (!Number.isInteger(gelesen) || gelesen < von || gelesen > bis) throw unlesbar()
  return gelesen
}

/** Where and when, as the host has written it down. */
export function planLesen(felder: Partial<Record<keyof Plan, unknown>>) {
  const titel = kurz(felder.titel, TITEL_MAX)
  if (titel.length < TITEL_MIN) throw new Abweisung(400, t('abw.titel', 'Gib dem Event einen Titel.'))
  const art = einesVon(felder.art, ARTEN)
  const alter: Ereignis['alter'] = [
    ganze(felder.alter_von, MINDESTALTER, ALTER_BIS),
    ganze(felder.alter_bis, MINDESTALTER, ALTER_BIS),
  ]
  if (alter[0] > alter[1]) throw unlesbar()
  return {
    ...{ titel, art, alter },
    ...zeiten(felder.start, felder.ende),
    text: kurz(felder.text, BESCHREIBUNG_MAX),
    plaetze: ganze(felder.plaetze, 1, PLAETZE_MAX),
    teilnahme: einesVon(felder.teilnahme, ['sofort', 'anfrage']),
  }
}

function zeiten(von: unknown, bis: unknown): Pick<Ereignis, 'start' | 'ende'> {
  const [start, ende] = [Date.parse(text(von)), Date.parse(text(bis))]
  if (!(start > jetzt() && start < jetzt() + VORAUS_MAX)) {
    throw new Abweisung(400, t('abw.termin_vorbei', 'Wähle einen Tag und eine Zeit, die noch kommen.'))
  }
  if (!(ende > start && ende <= start + TAGE_MAX * TAG)) throw unlesbar()
  return { start, ende }
}

export interface Stelle {
  name: string
  punkt?: readonly [lat: number, lon: number]
  betrieb?: string
}

/** A partner business lies where it is, whatever the call says. */
export function stelleLesen(zustand: Zustand, felder: Felder): Stelle {
  const name = kurz(felder.name, TREFFPUNKT_MAX)
  if (name.length < 2) throw new Abweisung(400, t('abw.treffpunkt', 'Sag den Leuten, wo ihr euch trefft.'))
  const betrieb = text(felder.partner_id)
  const partner = eintrag(zustand.partner.betriebe, betrieb)
  if (partner) return { name, betrieb, punkt: [...partner.punkt] }
  if (betrieb) throw unlesbar()
  if (felder.lat === undefined || felder.lat === null) return { name }
  const [lat, lon] = [zahl(felder.lat), zahl(felder.lon)]
  if (Math.abs(lat) > 90 || Math.abs(lon) > 180) throw unlesbar()
  return { name, punkt: [lat, lon] }
}

export function halteLesen(zustand: Zustand, ich: string, wert: unknown): Halt[] {
  if (!Array.isArray(wert) || wert.length > HALTE_MAX) throw unlesbar()
  return wert.map((halt, i) => {
    if (typeof halt !== 'object' || halt === null) throw unlesbar()
    const { name, punkt = stadtIn(zustand, ich, name), betrieb } = stelleLesen(zustand, halt)
    return {
      ...{ nr: i + 1, typ: i === wert.length - 1 ? 'ziel' : 'halt', etappe: 1, name },
      ...(punkt && { lat: punkt[0], lon: punkt[1] }),
      ...(betrieb && { partner_id: betrieb }),
    }
  })
}

/** What the planner tools add. A protected topic keeps neither costs nor families nor travels. */
export function werkzeugeLesen(
  felder: Felder,
  { start, plaetze }: Pick<Ereignis, 'start' | 'plaetze'>,
  privat: boolean,
): Partial<Ereignis> {
  // With more than there are seats, a full one would call itself off.
  const mindestens = Math.min(plaetze, ganze(felder.mindestens ?? 0, 0, PLAETZE_MAX))
  const frist = start - ganze(felder.mindest_frist_stunden ?? 24, 1, FRIST_STUNDEN_MAX) * STUNDE
  return {
    ...(felder.niveau !== undefined && { niveau: einesVon(felder.niveau, NIVEAUS) }),
    // A deadline that is past or all but past would call it off before anybody has read of it.
    ...(mindestens > 0 && {
      mindestens,
      frist: frist > jetzt() + STUNDE ? frist : (jetzt() + start) / 2,
    }),
    ...(wahr(felder.warteliste) && { warteliste: true }),
    ...(!privat && {
      ...kostenLesen(felder),
      ...(wahr(felder.kindertauglich) && { kindertauglich: true }),
      ...(wahr(felder.mehrtaegig) && {
        mehrtaegig: true,
        unterkunft: kurz(felder.unterkunft, UNTERKUNFT_MAX),
      }),
    }),
  }
}

function kostenLesen(felder: Felder): { kosten?: Kosten } {
  const worte = kurz(felder.kosten_text, KOSTEN_TEXT_MAX)
  const gesagt = felder.kosten_betrag !== undefined && felder.kosten_betrag !== null
  const betrag = gesagt ? zahl(felder.kosten_betrag) : null
  if (betrag !== null && (betrag < 0 || betrag > 99_999)) throw unlesbar()
  if (betrag === null && !worte) return {}
  return {
    kosten: {
      betrag,
      waehrung: einesVon(felder.kosten_waehrung, ['CHF', 'EUR']),
      ...(worte && { text: worte }),
    },
  }
}

export function reichweiteLesen(wert: unknown): { reichweite?: Reichweite } {
  if (typeof wert !== 'object' || wert === null) return {}
  const { art, km, laender } = wert as Felder
  if (art === 'international') return { reichweite: { art } }
  if (art === 'umkreis') return { reichweite: { art, km: ganze(km, 1, 500) } }
  if (art !== 'laender' || !Array.isArray(laender)) throw unlesbar()
  return { reichweite: { art, laender: laender.slice(0, 10).map((land) => kurz(land, 2).toUpperCase()) } }
}
