import type { IncentiveDaten, Kriterium } from '../../../src/promoter/kalender/typen'
import { Abweisung } from '../../Abweisung'
import { nurLesen } from '../../lager/beobachten'
import { tagBeginn, tagNach, tagUm } from '../../tage'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import { geworben } from '../geworben'
import { istPromoter, rolleVon } from '../rolle/stand'

/** Each quarter has its reward, which those get who have met the criteria by its end. */
export interface Incentive {
  /** "2026-4". */
  id: string
  quali_von: string
  quali_bis: string
  event_von: string
  event_bis: string
}

const PLAETZE = 3
/** So long before the event its places are given out for good. */
const ANMELDESCHLUSS_TAGE = 3
/** And so long after it one still sees how it went. */
const NACHKLANG_TAGE = 7

const SOLL = { kunden: 2, zahlend: 1 }

/** Of which quarter a month is, counted on through the years. */
const viertel = (tag: string): number =>
  Number(tag.slice(0, 4)) * 4 + Math.floor((Number(tag.slice(5, 7)) - 1) / 3)

function incentive(n: number): Incentive {
  const beginn = (q: number) => `${Math.floor(q / 4)}-${String((q % 4) * 3 + 1).padStart(2, '0')}-01`
  const quali_bis = tagNach(beginn(n + 1), -1)
  // The second Saturday after it.
  const event_von = tagNach(quali_bis, 14 - ((new Date(quali_bis).getUTCDay() + 1) % 7))
  return {
    id: `${Math.floor(n / 4)}-${(n % 4) + 1}`,
    quali_von: beginn(n),
    quali_bis,
    event_von,
    event_bis: tagNach(event_von),
  }
}

/** The one that runs, and the last one until a while after its event. */
export function laufende(): Incentive[] {
  const heute = tagUm()
  const n = viertel(heute)
  return [n, n - 1].map(incentive).filter(({ event_bis }) => heute <= tagNach(event_bis, NACHKLANG_TAGE))
}

/** They take turns. */
const PREISE = [
  {
    ort: 'Grindelwald',
    titel: () => t('ic.huette', 'Wochenende in der Berghütte'),
    text: () =>
      t(
        'ic.huette_t',
        'Zwei Tage über dem Tal: Wandern, Fondue und die anderen Promoter kennenlernen. Fahrt und Übernachtung gehen auf uns.',
      ),
  },
  {
    ort: 'Bad Ragaz',
    titel: () => t('ic.therme', 'Wochenende in der Therme'),
    text: () =>
      t(
        'ic.therme_t',
        'Zwei Tage im warmen Wasser, mit Massage und einem langen Abendessen. Fahrt und Übernachtung gehen auf uns.',
      ),
  },
] as const

export const preis = ({ id }: Incentive) => PREISE[Number(id.slice(-1)) % 2 ? 1 : 0]

export const mitPlatz = ({ promoter }: Zustand, { id }: Incentive): string[] =>
  Object.keys(nurLesen(promoter.incentives)[id]?.leute ?? {})

/** Whose contract ends leaves their places to others for good: back again, they would be one too many. */
export function plaetzeAufgeben({ promoter }: Zustand, wer: string): void {
  for (const { leute } of Object.values(promoter.incentives)) delete leute[wer]
}

/** Takes the places from those who no longer meet the criteria, and answers who they are. */
export function plaetzeFreigeben(zustand: Zustand, eines: Incentive): string[] {
  const ohne = mitPlatz(zustand, eines).filter((wer) => !qualifiziert(zustand, wer, eines))
  for (const wer of ohne) absagen(zustand, wer, eines)
  return ohne
}

export const qualifiziert = (zustand: Zustand, wer: string, eines: Incentive): boolean =>
  kriterien(zustand, wer, eines).every(({ erfuellt }) => erfuellt)

function kriterien(zustand: Zustand, wer: string, { quali_von, quali_bis }: Incentive): Kriterium[] {
  const zeit = { von: tagBeginn(quali_von), bis: tagBeginn(tagNach(quali_bis)) }
  const { alle, zahlend } = geworben(zustand, wer, zeit)
  const zaehlen = (text: string, ist: number, soll: number, ja_nein = false): Kriterium => ({
    text,
    ist,
    soll,
    rest: Math.max(0, soll - ist),
    ja_nein,
    erfuellt: ist >= soll,
  })
  return [
    zaehlen(
      t('ic.k_kunden', 'Neue Kunden über deinen Link, mit bestätigter Handynummer'),
      alle.length,
      SOLL.kunden,
    ),
    zaehlen(t('ic.k_zahlend', 'Davon zahlend'), zahlend.length, SOLL.zahlend),
    zaehlen(
      t('ic.k_auszahlung', 'Adresse und IBAN hinterlegt'),
      Number(rolleVon(zustand, wer)?.auszahlung !== undefined),
      1,
      true,
    ),
  ]
}

export function incentiveFuer(zustand: Zustand, wer: string, eines: Incentive): IncentiveDaten {
  const heute = tagUm()
  const belegt = mitPlatz(zustand, eines)
  const alle = kriterien(zustand, wer, eines)
  const { titel, text, ort } = preis(eines)
  return {
    ...eines,
    titel: titel(),
    text: text(),
    ort,
    quali_vorbei: heute > eines.quali_bis,
    qualifiziert: alle.every(({ erfuellt }) => erfuellt),
    kriterien: alle,
    plaetze: PLAETZE,
    frei: Math.max(0, PLAETZE - belegt.length),
    status: heute > eines.event_bis ? 'geschlossen' : 'offen',
    dabei: belegt.includes(wer),
    anmeldung_offen: heute <= tagNach(eines.event_von, -ANMELDESCHLUSS_TAGE),
  }
}

export function mitmachen(zustand: Zustand, wer: string, eines: Incentive): void {
  const { dabei, anmeldung_offen, qualifiziert, frei } = incentiveFuer(zustand, wer, eines)
  // The reply to the first try was lost.
  if (dabei) return
  if (!istPromoter(zustand, wer) || !qualifiziert) {
    throw new Abweisung(403, t('abw.ic_quali', 'Dafür fehlt dir noch etwas: Schau, was du erfüllen musst.'))
  }
  if (!anmeldung_offen) throw new Abweisung(409, t('abw.ic_zu', 'Die Anmeldung ist geschlossen.'))
  if (!frei) throw new Abweisung(409, t('abw.ic_voll', 'Der letzte Platz ist gerade weggegangen.'))
  const { incentives } = zustand.promoter
  incentives[eines.id] ??= { leute: {} }
  const { leute } = incentives[eines.id] ?? {}
  if (leute) leute[wer] = jetzt()
}

export function absagen({ promoter }: Zustand, wer: string, { id }: Incentive): void {
  delete promoter.incentives[id]?.leute[wer]
}
