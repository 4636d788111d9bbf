import { eintrag } from '../../src/shell/eintrag'
import { PERSONEN_MAX } from '../../src/shell/grenzen'
import { Abweisung } from '../Abweisung'
import { neueId } from '../kennung'
import { type NurLesbar, nurLesen } from '../lager/beobachten'
import { t } from '../texte'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { nochEinePruefen } from './aufgeben'
import { demBetrieb, demGast } from './bescheid'
import { betriebVon, falscheGruppe, fuerWieViele, nichtMehr, type Wunsch } from './buchen'
import { ortstag, tagNach, zeitpunkt } from './ortszeit'
import { beimErlebnis } from './schonFuerAlle'
import type { Anfrage } from './typen'

/** So far ahead one can ask. */
const TAGE = 366
const UHR = /^([01]\d|2[0-3]):[0-5]\d$/

interface Termin {
  datum: string
  zeit: string
}

/** The moment that it names; without a time of day the end of that day. */
const moment = ({ datum, zeit }: Termin, zone: string): number => zeitpunkt(datum, zeit || '23:59', zone) ?? 0

export const kommtErst = (termin: Termin, zone: string): boolean => moment(termin, zone) > jetzt()

/** A day there that is still to come, with a time of day or without. */
function terminPruefen({ datum, zeit }: Termin, zone: string): void {
  const heute = ortstag(jetzt(), zone)
  const tag =
    /^\d{4}-\d\d-\d\d$/.test(datum) && !Number.isNaN(Date.parse(datum)) && tagNach(datum, 0) === datum
  if (!tag || (zeit && !UHR.test(zeit))) {
    throw new Abweisung(400, t('abw.termin', 'Diesen Tag oder diese Uhrzeit gibt es nicht.'))
  }
  if (!kommtErst({ datum, zeit }, zone) || datum > tagNach(heute, TAGE)) {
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
  const personen = fuerWieViele(zustand, von, id, wunsch, datum)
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

const zoneVon = ({ partner }: Zustand, { betrieb }: Pick<Anfrage, 'betrieb'>): string =>
  nurLesen(partner.betriebe)[betrieb]?.zone ?? 'UTC'

export const terminVon = (zustand: Zustand, anfrage: NurLesbar<Anfrage>): number =>
  moment(anfrage, zoneVon(zustand, anfrage))

/** It may still come to something: what was asked for, or what the business has proposed instead. */
export function stehtAus(zustand: Zustand, anfrage: NurLesbar<Anfrage>): boolean {
  const { status, vorschlag } = anfrage
  return (
    (status === 'offen' || status === 'angenommen') &&
    [anfrage, ...(vorschlag ? [vorschlag] : [])].some((termin) =>
      kommtErst(termin, zoneVon(zustand, anfrage)),
    )
  )
}

export const kannZurueckziehen = (zustand: Zustand, anfrage: NurLesbar<Anfrage>, wer: string): boolean =>
  stehtAus(zustand, anfrage) && anfrage.von === wer

export const kannAnnehmen = (zustand: Zustand, anfrage: NurLesbar<Anfrage>, wer: string): boolean =>
  anfrage.status === 'offen' &&
  anfrage.vorschlag !== undefined &&
  kommtErst(anfrage.vorschlag, zoneVon(zustand, anfrage)) &&
  anfrage.von === wer

export function vorschlagAnnehmen(zustand: Zustand, wer: string, id: string): void {
  const anfrage = eintrag(zustand.partner.anfragen, id)
  if (!anfrage?.vorschlag || !kannAnnehmen(zustand, anfrage, wer)) throw nichtMehr()
  const { datum, zeit } = anfrage.vorschlag
  Object.assign(anfrage, { status: 'angenommen', datum, zeit })
  delete anfrage.vorschlag
  // It was about the day that did not suit.
  delete anfrage.antwort
  demBetrieb(zustand, anfrage.betrieb, () =>
    t('mail.vorschlag_ja', 'Dein Vorschlag passt: {wann}, {n} Pers.', {
      wann: terminText(anfrage),
      n: anfrage.personen,
    }),
  )
  const beginnt = terminVon(zustand, anfrage)
  const eines = eintrag(nurLesen(zustand.experiences.erlebnisse), anfrage.erlebnis)
  const wann = terminText(anfrage)
  demGast(
    zustand,
    anfrage,
    (betrieb) =>
      !eines || beimErlebnis(eines, beginnt)
        ? t('push.partner_ja', '{betrieb} erwartet euch: {wann}', { betrieb, wann })
        : // The others count on the day they know.
          t('push.tisch_anderer_tag', 'Der Tisch ist nicht am Tag eures Events: {betrieb}, {wann}', {
            betrieb,
            wann,
          }),
    { beginnt, ausser: wer },
  )
}

export function zurueckziehen(zustand: Zustand, wer: string, id: string): void {
  const anfrage = eintrag(zustand.partner.anfragen, id)
  if (!anfrage || !kannZurueckziehen(zustand, anfrage, wer)) throw nichtMehr()
  entfallen(zustand, anfrage)
  const wann = terminText(anfrage)
  const beginnt = terminVon(zustand, anfrage)
  demGast(
    zustand,
    anfrage,
    (betrieb) => t('push.anfrage_weg', 'Die Anfrage ist zurückgezogen: {betrieb}, {wann}', { betrieb, wann }),
    { beginnt, ausser: wer },
  )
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
  if (was === 'angenommen' && !kommtErst(anfrage, zoneVon(zustand, anfrage))) throw nichtMehr()
  if (typeof was === 'string') {
    anfrage.status = was
    delete anfrage.vorschlag
  } else {
    terminPruefen(was, betriebVon(zustand, anfrage.betrieb).zone)
    anfrage.vorschlag = was
  }
  if (antwort) anfrage.antwort = antwort
  const wann = terminText(typeof was === 'string' ? anfrage : was)
  demGast(
    zustand,
    anfrage,
    (betrieb) => {
      if (was === 'angenommen')
        return t('push.partner_ja', '{betrieb} erwartet euch: {wann}', { betrieb, wann })
      if (was === 'abgelehnt')
        return t('push.partner_nein', '{betrieb} kann eure Anfrage nicht annehmen: {wann}', { betrieb, wann })
      return t('push.partner_vorschlag', '{betrieb} schlägt euch einen anderen Termin vor: {wann}', {
        betrieb,
        wann,
      })
    },
    { beginnt: terminVon(zustand, anfrage) },
  )
}

/** Its day has come, and nobody has said a word: neither the business, nor the guest to its proposal. */
export function anfrageVerfaellt(zustand: Zustand, anfrage: Anfrage): void {
  anfrage.status = 'abgelehnt'
  const { vorschlag } = anfrage
  const wann = terminText(vorschlag ?? anfrage)
  demGast(zustand, anfrage, (betrieb) =>
    vorschlag
      ? t('push.vorschlag_vorbei', 'Der Termin, den {betrieb} vorgeschlagen hat, ist vorbei: {wann}', {
          betrieb,
          wann,
        })
      : t('push.partner_still', '{betrieb} hat auf eure Anfrage nicht geantwortet: {wann}', {
          betrieb,
          wann,
        }),
  )
}
