import { guenstigste } from '../../../src/partner/guenstigste'
import type { Leistung, Slot } from '../../../src/partner/typen'
import type { Buchungsweg, Plankarte } from '../../../src/pimo/planen/typen'
import { TAG } from '../../bremsen'
import { type NurLesbar, nurLesen } from '../../lager/beobachten'
import { aufenthalt, kmBis, luftlinie } from '../../map/ort'
import { aktionenVon, fotosVon } from '../../partner/betriebe'
import { betriebstag, hatKalender, slotsVon } from '../../partner/slots'
import type { Betrieb } from '../../partner/typen'
import { t } from '../../texte'
import type { Zustand } from '../../zustand'
import { schlicht } from '../verstehen/woerter'
import { ARTEN, type Art } from './arten'
import { geschrieben } from './geschrieben'
import type { Vorhaben } from './typen'
import { woGesucht } from './vorhaben'

const HOECHSTENS = 4
const ZEITEN = 6
const WEIT_KM = 40
const STAMM = 4

export interface Passend {
  id: string
  betrieb: Betrieb
  weg: Buchungsweg
  /** Free at about the time in question, the nearest first. */
  slots: (Slot & { wann: number })[]
  /** It does what the member wants to do; others are theirs to pick. */
  passt: boolean
}

interface Wunsch {
  start?: number
  personen: number
  /** The member's words: a business that speaks of the same comes first. */
  text: string
}

/** Where one can do it: by what it offers, then by how near it lies. Nobody pays for a place here. */
export function betriebeZu(
  zustand: Zustand,
  ich: string,
  vorhaben: Vorhaben,
  { start, personen, text }: Wunsch,
): Passend[] {
  const wo = woGesucht(zustand, ich, vorhaben)
  if (!vorhaben.art || !wo) return []
  const { kategorien, vielerlei }: Art = ARTEN[vorhaben.art]
  const worte = schlicht(text)
    .split(' ')
    .filter((wort) => wort.length > 3)
  // "Klettern" is what a "Kletterei" is for.
  const staemme = schlicht(vorhaben.titel ?? '')
    .split(' ')
    .flatMap((wort) => (wort.length > 2 ? wort.slice(0, STAMM) : []))
  return Object.entries(nurLesen(zustand.partner.betriebe) as Record<string, Betrieb>)
    .map(([id, betrieb]) => {
      const [lat, lon] = betrieb.punkt
      return {
        ...{ id, betrieb, km: luftlinie(wo, { lat, lon }) },
        passt: !vielerlei || gemeinsam(betrieb, staemme) > 0,
        gleiche: gemeinsam(betrieb, worte),
      }
    })
    .filter(({ betrieb, km }) => km <= WEIT_KM && kategorien.some((eine) => eine === betrieb.kategorie))
    .filter(({ passt }) => passt || !vorhaben.ohneBetrieb)
    .sort((a, b) => Number(b.passt) - Number(a.passt) || b.gleiche - a.gleiche || a.km - b.km)
    .slice(0, HOECHSTENS)
    .map(({ id, betrieb, passt }) => {
      const slots = freieZeiten(zustand, id, betrieb, personen, start, vorhaben.woche)
      const weg: Buchungsweg = slots.length ? 'kalender' : betrieb.buchen_url ? 'link' : 'anfrage'
      return { id, betrieb, weg, slots, passt }
    })
}

function gemeinsam({ name, beschreibung = '', angebot = '' }: NurLesbar<Betrieb>, worte: string[]): number {
  const seine = ` ${schlicht(`${name} ${beschreibung} ${angebot}`)}`
  return worte.filter((wort) => seine.includes(` ${wort}`)).length
}

const passtFuer = (
  { personen_min = 1, personen_max = Number.POSITIVE_INFINITY }: Leistung,
  personen: number,
) => personen >= personen_min && personen <= personen_max

function freieZeiten(
  zustand: Zustand,
  id: string,
  betrieb: Betrieb,
  personen: number,
  start = 0,
  danach = false,
) {
  if (!hatKalender(betrieb)) return []
  const passt = ({ frei, abgesagt, leistung_id }: Slot) =>
    !abgesagt &&
    frei >= personen &&
    betrieb.leistungen.some((eine) => eine.id === leistung_id && passtFuer(eine, personen))
  return slotsVon(zustand, id, betrieb)
    .filter((slot) => passt(slot) && (!danach || slot.wann >= start))
    .sort((a, b) => Math.abs(a.wann - start) - Math.abs(b.wann - start))
    .slice(0, ZEITEN)
}

/** The free time that suits a start: on the same day, or on any of that week. */
export function slotAm({ slots: [naechster], betrieb }: Passend, start?: number, woche = false) {
  if (!naechster || !start) return undefined
  const passt = woche
    ? naechster.wann - start < 6 * TAG
    : betriebstag(naechster.wann, betrieb) === betriebstag(start, betrieb)
  return passt ? naechster : undefined
}

/** A business as the member may pick it, with its free times. */
export function kartenVon(
  zustand: Zustand,
  ich: string,
  { id, betrieb, weg, slots }: Passend,
  personen: number,
): Plankarte[] {
  const { name, kategorie, ort, punkt, leistungen, zone } = betrieb
  const angebot = guenstigste(leistungen.filter((eine) => passtFuer(eine, personen)))
  const [aktion] = aktionenVon(betrieb)
  return [
    {
      art: 'partner',
      ...{ partner_id: id, name, ort, weg, foto: fotosVon(id, betrieb)[0] },
      kategorie_text: t(`partner.kat.${kategorie}`, kategorie),
      km: kmBis(aufenthalt(zustand, ich), { lat: punkt[0], lon: punkt[1] }),
      ...(angebot && { angebot: { titel: angebot.titel, preis: { text: preis(angebot) } } }),
      ...(aktion && { aktion: { titel: aktion.titel } }),
    },
    ...(slots.length
      ? [
          {
            art: 'zeiten' as const,
            partner_id: id,
            partner: name,
            zeiten: slots.map(({ id: slot, wann, frei, start }) => ({
              ...{ id: slot, frei, start },
              text: geschrieben.zeit(wann, zone),
            })),
          },
        ]
      : []),
  ]
}

const preis = ({
  preis_rappen,
  waehrung = 'CHF',
  preis_einheit = 'person',
}: {
  preis_rappen: number
  waehrung?: string
  preis_einheit?: string
}): string =>
  t(`partnerkarte.preis_${preis_einheit}`, '{betrag}', {
    betrag: `${waehrung} ${(preis_rappen / 100).toFixed(2)}`,
  })
