import { eintrag } from '../../src/shell/eintrag'
import { PERSONEN_MAX } from '../../src/shell/grenzen'
import { Abweisung } from '../Abweisung'
import { neueId } from '../kennung'
import type { NurLesbar } from '../lager/beobachten'
import { t } from '../texte'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { nochEinePruefen } from './aufgeben'
import { demBetrieb, demGast } from './bescheid'
import {
  betriebVon,
  dabei,
  erlebnisPruefen,
  falscheGruppe,
  nichtMehr,
  verwaltet,
  type Wunsch,
} from './buchen'
import { ortstag, tagNach, zeitpunkt } from './ortszeit'
import type { Anfrage } from './typen'

/** So far ahead one can ask. */
const TAGE = 366
const UHR = /^([01]\d|2[0-3]):[0-5]\d$/

interface Termin {
  datum: string
  zeit: string
}

/** A day there that is still to come, with a time of day or without. */
function terminPruefen({ datum, zeit }: Termin, zone: string): void {
  const heute = ortstag(jetzt(), zone)
  const tag =
    /^\d{4}-\d\d-\d\d$/.test(datum) && !Number.isNaN(Date.parse(datum)) && tagNach(datum, 0) === datum
  if (!tag || (zeit && !UHR.test(zeit))) {
    throw new Abweisung(400, t('abw.termin', 'Diesen Tag oder diese Uhrzeit gibt es nicht.'))
  }
  if (
    datum < heute ||
    datum > tagNach(heute, TAGE) ||
    (zeit && (zeitpunkt(datum, zeit, zone) ?? 0) < jetzt())
  ) {
    throw new Abweisung(400, t('abw.termin_vorbei', 'Wähle einen Tag und eine Zeit, die noch kommen.'))
  }
}

export function anfragen(
  zustand: Zustand,
  von: string,
  id: string,
  { datum, zeit, leistung, ...wunsch }: Wunsch & Termin & { leistung?: string },
): string {
  const betrieb = betriebVon(zustand, id)
  nochEinePruefen(zustand, von, id)
  terminPruefen({ datum, zeit }, betrieb.zone)
  const personen = wunsch.personen || dabei(zustand, von, wunsch.erlebnis)
  erlebnisPruefen(zustand, von, wunsch.erlebnis)
  if (personen < 1 || personen > PERSONEN_MAX) throw falscheGruppe(1, PERSONEN_MAX)
  const titel = betrieb.leistungen.find((eine) => eine.id === leistung)?.titel
  const anfrage = neueId()
  zustand.partner.anfragen[anfrage] = {
    von,
    betrieb: id,
    datum,
    zeit,
    personen,
    nachricht: wunsch.nachricht,
    ...(titel && { leistung: titel }),
    ...(wunsch.erlebnis && { erlebnis: wunsch.erlebnis }),
    status: 'offen',
    seit: jetzt(),
  }
  demBetrieb(zustand, id, () =>
    t('mail.anfrage_neu', 'Neue Anfrage: {wann}, {n} Pers. Bitte antworte im Partner-Portal.', {
      wann: terminText({ datum, zeit }),
      n: personen,
    }),
  )
  return anfrage
}

/** "05.03.2024 19:00" */
export const terminText = ({ datum, zeit }: Termin): string =>
  `${datum.split('-').reverse().join('.')} ${zeit}`.trim()

export const kannZurueckziehen = (zustand: Zustand, anfrage: NurLesbar<Anfrage>, wer: string): boolean =>
  anfrage.status === 'offen' && verwaltet(zustand, anfrage, wer)

export const kannAnnehmen = (
  zustand: Zustand,
  anfrage: NurLesbar<Anfrage>,
  wer: string,
  heute: string,
): boolean =>
  kannZurueckziehen(zustand, anfrage, wer) &&
  anfrage.vorschlag !== undefined &&
  anfrage.vorschlag.datum >= heute

export function vorschlagAnnehmen(zustand: Zustand, wer: string, id: string): void {
  const anfrage = eintrag(zustand.partner.anfragen, id)
  const { zone = 'UTC' } = zustand.partner.betriebe[anfrage?.betrieb ?? ''] ?? {}
  if (!anfrage?.vorschlag || !kannAnnehmen(zustand, anfrage, wer, ortstag(jetzt(), zone))) throw nichtMehr()
  const { datum, zeit } = anfrage.vorschlag
  Object.assign(anfrage, { status: 'angenommen', datum, zeit })
  delete anfrage.vorschlag
  demBetrieb(zustand, anfrage.betrieb, () =>
    t('mail.vorschlag_ja', 'Dein Vorschlag passt: {wann}, {n} Pers.', {
      wann: terminText(anfrage),
      n: anfrage.personen,
    }),
  )
}

export function zurueckziehen(zustand: Zustand, wer: string, id: string): void {
  const anfrage = eintrag(zustand.partner.anfragen, id)
  if (!anfrage || !kannZurueckziehen(zustand, anfrage, wer)) throw nichtMehr()
  entfallen(zustand, anfrage)
}

/** Nobody comes, and the business hears of it. */
export function entfallen(zustand: Zustand, anfrage: Anfrage): void {
  anfrage.status = 'zurueckgezogen'
  demBetrieb(zustand, anfrage.betrieb, () =>
    t('mail.anfrage_weg', 'Zurückgezogen: {wann}, {n} Pers.', {
      wann: terminText(anfrage),
      n: anfrage.personen,
    }),
  )
}

/** What the business answers to a request: yes, no, or another day. */
export function anfrageBeantworten(
  zustand: Zustand,
  id: string,
  was: 'angenommen' | 'abgelehnt' | Termin,
  antwort: string,
): void {
  const anfrage = eintrag(zustand.partner.anfragen, id)
  const schon =
    typeof was === 'string'
      ? anfrage?.status === was
      : anfrage?.status === 'offen' && anfrage.vorschlag && terminText(anfrage.vorschlag) === terminText(was)
  // A second tap: the guest has heard of it.
  if (schon && (!antwort || antwort === anfrage?.antwort)) return
  if (anfrage?.status !== 'offen') throw nichtMehr()
  if (typeof was === 'string') anfrage.status = was
  else {
    terminPruefen(was, betriebVon(zustand, anfrage.betrieb).zone)
    anfrage.vorschlag = was
  }
  if (antwort) anfrage.antwort = antwort
  const wann = terminText(typeof was === 'string' ? anfrage : was)
  demGast(zustand, anfrage, (betrieb) => {
    if (was === 'angenommen')
      return t('push.partner_ja', '{betrieb} erwartet euch: {wann}', { betrieb, wann })
    if (was === 'abgelehnt')
      return t('push.partner_nein', '{betrieb} kann eure Anfrage nicht annehmen: {wann}', { betrieb, wann })
    return t('push.partner_vorschlag', '{betrieb} schlägt euch einen anderen Termin vor: {wann}', {
      betrieb,
      wann,
    })
  })
}
