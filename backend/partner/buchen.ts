import { eintrag } from '../../src/shell/eintrag'
import { PERSONEN_MAX } from '../../src/shell/grenzen'
import { Abweisung } from '../Abweisung'
import { finden } from '../finden'
import { neueId } from '../kennung'
import type { NurLesbar } from '../lager/beobachten'
import { t } from '../texte'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { nochEinePruefen } from './aufgeben'
import { demBetrieb, demGast } from './bescheid'
import { ortstag } from './ortszeit'
import { schonFuerAlle } from './schonFuerAlle'
import { lebt, slotsVon } from './slots'
import type { Betrieb, Buchung } from './typen'
import { dabeiBei } from './zugehoerig'

/** So early at most one comes to a table. */
const FRUEH_MS = 2 * 3600_000

export interface Wunsch {
  /** 0 for as many as take part in the experience. */
  personen: number
  nachricht: string
  erlebnis?: string
}

export const betriebVon = ({ partner }: Zustand, id: unknown): Betrieb =>
  finden(partner.betriebe, id, t('abw.betrieb', 'Diesen Betrieb gibt es hier nicht (mehr).'))

/** Books a slot for a member. Of two who want the last places the first gets them. */
export function buchen(zustand: Zustand, von: string, id: string, slotId: string, wunsch: Wunsch): string {
  const betrieb = betriebVon(zustand, id)
  nochEinePruefen(zustand, von, id)
  const slot = slotsVon(zustand, id, betrieb).find((einer) => einer.id === slotId)
  if (!slot || slot.abgesagt) {
    throw terminWeg()
  }
  const personen = fuerWieViele(zustand, von, id, wunsch, ortstag(slot.wann, betrieb.zone))
  if (!slot.frei) throw new Abweisung(409, t('abw.ausgebucht', 'Inzwischen sind alle Plätze vergeben.'))
  if (personen > slot.frei) {
    throw new Abweisung(
      409,
      t('abw.plaetze', 'So viele Plätze sind nicht mehr frei. Es hat noch {n}.', { n: slot.frei }),
    )
  }
  const { personen_min = 0, personen_max = 0 } =
    betrieb.leistungen.find((leistung) => leistung.id === slot.leistung_id) ?? {}
  // The last places go also to fewer than the offer is for.
  const mindestens = Math.min(personen_min || 1, slot.frei)
  const hoechstens = personen_max || PERSONEN_MAX
  if (personen < mindestens || personen > hoechstens) throw falscheGruppe(mindestens, hoechstens)
  const buchung = neueId()
  zustand.partner.buchungen[buchung] = {
    von,
    betrieb: id,
    slot: slotId,
    start: slot.wann,
    start_lokal: slot.start_lokal,
    personen,
    nachricht: wunsch.nachricht,
    ...(wunsch.erlebnis && { erlebnis: wunsch.erlebnis }),
    status: 'offen',
    erschienen: false,
    seit: jetzt(),
  }
  demBetrieb(zustand, id, () =>
    t('mail.buchung_neu', 'Neue Buchung: {wann}, {n} Pers. Bitte bestätige sie im Partner-Portal.', {
      wann: slot.start_lokal,
      n: personen,
    }),
  )
  return buchung
}

const terminWeg = () => new Abweisung(409, t('abw.termin_weg', 'Diesen Termin gibt es nicht mehr.'))

export const falscheGruppe = (min: number, max: number) =>
  new Abweisung(400, t('abw.gruppe_passt', 'Das geht für {min} bis {max} Personen.', { min, max }))

/** Everybody who takes part; without an experience the member alone. */
function dabei(zustand: Zustand, wer: string, erlebnis?: string): number {
  const { leute = {}, gastgeber } = dabeiBei(zustand, wer, erlebnis) ?? {}
  return Math.max(
    1,
    Object.values(leute).filter(({ stand }) => stand === 'dabei').length + Number(Boolean(gastgeber)),
  )
}

/** Who names no number reserves for all who take part, which one of them does. */
export function fuerWieViele(
  zustand: Zustand,
  von: string,
  betrieb: string,
  { personen, erlebnis }: Wunsch,
  tag: string,
): number {
  erlebnisPruefen(zustand, von, erlebnis)
  const alle = dabei(zustand, von, erlebnis)
  const gleich = personen ? { tag, personen } : undefined
  if (erlebnis && (!personen || personen >= alle) && schonFuerAlle(zustand, betrieb, erlebnis, gleich)) {
    throw new Abweisung(409, t('abw.schon_reserviert', 'Für euer Event ist hier schon reserviert.'))
  }
  return personen || alle
}

/** Only who takes part reserves for an experience, and only until it is over. */
function erlebnisPruefen(zustand: Zustand, wer: string, id?: string): void {
  if (!id) return
  const eines = dabeiBei(zustand, wer, id)
  if (eines?.status === 'offen' && eines.ende > jetzt()) return
  throw new Abweisung(
    400,
    t('abw.erlebnis_dabei', 'Reservieren kannst du nur für ein Erlebnis, bei dem du dabei bist.'),
  )
}

/** It stands, and is still to come. */
export const kommtNoch = (buchung: Pick<Buchung, 'status' | 'start' | 'erschienen'>): boolean =>
  lebt(buchung) && !buchung.erschienen && buchung.start > jetzt()

export const kannStornieren = (buchung: NurLesbar<Buchung>, wer: string): boolean =>
  kommtNoch(buchung) && buchung.von === wer

export function stornieren(zustand: Zustand, wer: string, id: string): void {
  const buchung = eintrag(zustand.partner.buchungen, id)
  if (!buchung || !kannStornieren(buchung, wer)) throw nichtMehr()
  freigeben(zustand, buchung)
  const { start: beginnt, start_lokal: wann } = buchung
  demGast(
    zustand,
    buchung,
    (betrieb) => t('push.tisch_weg', 'Der Tisch ist storniert: {betrieb}, {wann}', { betrieb, wann }),
    { beginnt, ausser: wer },
  )
}

/** Its places are free for others, and the business knows. */
export function freigeben(zustand: Zustand, buchung: Buchung): void {
  buchung.status = 'storniert'
  const { betrieb, start_lokal: wann, personen: n } = buchung
  demBetrieb(zustand, betrieb, () => t('mail.buchung_weg', 'Storniert: {wann}, {n} Pers.', { wann, n }))
}

export const nichtMehr = () =>
  new Abweisung(409, t('abw.buchung_vorbei', 'Das geht hier nicht mehr. Schau nach, wie es steht.'))

/** What the business answers to a booking. */
export function buchungBeantworten(
  zustand: Zustand,
  id: string,
  status: 'bestaetigt' | 'abgelehnt',
  antwort: string,
): void {
  const buchung = eintrag(zustand.partner.buchungen, id)
  // A second tap: the guest has heard of it.
  if (buchung?.status === status && (!antwort || antwort === buchung.antwort)) return
  // The guest may have cancelled meanwhile, or be there already.
  if (!buchung || !kommtNoch(buchung)) throw nichtMehr()
  buchung.status = status
  if (antwort) buchung.antwort = antwort
  const { start_lokal: wann } = buchung
  demGast(
    zustand,
    buchung,
    (betrieb) => {
      if (buchung.erlebnis) {
        return status === 'bestaetigt'
          ? t('push.gruppe_ja', '{betrieb} hat eure Buchung bestätigt: {wann}', { betrieb, wann })
          : t('push.gruppe_nein', '{betrieb} kann eure Buchung nicht annehmen: {wann}', { betrieb, wann })
      }
      return status === 'bestaetigt'
        ? t('push.buchung_ja', '{betrieb} hat deine Buchung bestätigt: {wann}', { betrieb, wann })
        : t('push.buchung_nein', '{betrieb} kann deine Buchung nicht annehmen: {wann}', { betrieb, wann })
    },
    { beginnt: buchung.start },
  )
}

/** Its time has come, and the business has not said a word. */
export function buchungVerfaellt(zustand: Zustand, buchung: Buchung): void {
  Object.assign(buchung, { status: 'abgelehnt', verfallen: true })
  const { start_lokal: wann } = buchung
  demGast(zustand, buchung, (betrieb) =>
    t('push.buchung_still', '{betrieb} hat die Buchung nicht bestätigt. Frag am besten dort nach: {wann}', {
      betrieb,
      wann,
    }),
  )
}

/** The business calls a slot off, and with it all who have booked it. */
export function slotAbsagen(zustand: Zustand, id: string, slot: string): void {
  const betrieb = betriebVon(zustand, id)
  if (!slotsVon(zustand, id, betrieb).some((einer) => einer.id === slot)) throw terminWeg()
  betrieb.abgesagt[slot] = true
  for (const buchung of Object.values(zustand.partner.buchungen)) {
    if (buchung.betrieb !== id || buchung.slot !== slot || !lebt(buchung)) continue
    buchung.status = 'storniert'
    const { start_lokal: wann } = buchung
    demGast(
      zustand,
      buchung,
      (betrieb) => t('push.slot_abgesagt', '{betrieb} hat den Termin abgesagt: {wann}', { betrieb, wann }),
      { beginnt: buchung.start },
    )
  }
}

/** Whether its guests may be there by now: a coffee in the morning is not yet the evening's dinner. */
export const kannErscheinen = (buchung: NurLesbar<Buchung>): boolean =>
  !buchung.erschienen && (lebt(buchung) || buchung.verfallen === true) && buchung.start - jetzt() <= FRUEH_MS

export function erschienen(zustand: Zustand, id: string): void {
  const buchung = eintrag(zustand.partner.buchungen, id)
  if (!buchung || !kannErscheinen(buchung)) throw nichtMehr()
  buchung.erschienen = true
}
