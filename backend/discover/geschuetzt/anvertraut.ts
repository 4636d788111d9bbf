import type { GESCHUETZTE_ANGABEN } from '../../../src/texts/kennungen/praeferenzen'
import { nurLesen } from '../../lager/beobachten'
import type { Lager } from '../../lager/lager'
import { entschluesseln } from '../../lager/verschluesseln'
import { beideDaten, mensch } from '../passung/mensch'
import type { Geschuetzt } from '../typen'

type Feld = (typeof GESCHUETZTE_ANGABEN)[number]
type Werte = Partial<Record<Feld, string>>

/** The protected values of a member that are free for this use. */
function werte(lager: Lager, wer: string, fuer: readonly Geschuetzt['visibility'][]): Werte {
  const eigene = nurLesen(lager.zustand.discover.geschuetzt)[wer] ?? {}
  return Object.fromEntries(
    Object.entries(eigene).flatMap(([feld, { inhalt, visibility }]) =>
      fuer.includes(visibility) ? [[feld, entschluesseln(lager, inhalt, feld)]] : [],
    ),
  )
}

/** For the member alone. */
export const eigeneGeschuetzte = (lager: Lager, wer: string): Werte =>
  werte(lager, wer, ['none', 'matching', 'profile'])

/** What a person shows in their profile of it: to those alone who look for love too, as they do. */
export function imProfil(lager: Lager, ich: string, wer: string): Werte | undefined {
  if (!beideDaten(mensch(lager.zustand, ich), mensch(lager.zustand, wer))) return undefined
  const gezeigt = werte(lager, wer, ['profile'])
  return Object.keys(gezeigt).length ? gezeigt : undefined
}

/** So many points of fit are the most that protected values bring or take. */
const PUNKTE = 10

/**
 * Moves people up or down when the picks of a day are chosen. It stays out of the score and its parts, from which
 * anybody could read a value by trying out their own.
 */
export function zuschlag(lager: Lager, ich: string): (wer: string) => number {
  const frei = ['matching', 'profile'] as const
  const meine = werte(lager, ich, frei)
  const ichSelbst = mensch(lager.zustand, ich)
  if (!Object.keys(meine).length) return () => 0
  return (wer) => {
    if (!beideDaten(ichSelbst, mensch(lager.zustand, wer))) return 0
    const seine = werte(lager, wer, frei)
    const naehen = Object.entries(VERGLEICH).flatMap(([feld, naehe]) => {
      const [a, b] = [meine[feld as Feld], seine[feld as Feld]]
      return a && b ? [naehe(a, b)] : []
    })
    if (!naehen.length) return 0
    const mittel = naehen.reduce((summe, eine) => summe + eine, 0) / naehen.length
    return PUNKTE * (2 * mittel - 1)
  }
}

/** Whoever has told their limits shares one with the other; who keeps them to themselves is asked by nobody. */
export function grenzenPassen(lager: Lager, ich: string, wer: string): boolean {
  const [meine, seine] = [ich, wer].map((id) => werte(lager, id, ['matching', 'profile']).grenzen)
  return !meine || !seine || gemeinsam(meine, seine) > 0
}

const skala = (a: string, b: string) => 1 - Math.abs(Number(a) - Number(b)) / 4

function gemeinsam(a: string, b: string): number {
  const [hier, dort] = [a.split(', '), b.split(', ')]
  return hier.filter((eines) => dort.includes(eines)).length / Math.min(hier.length, dort.length)
}

/** From 0 to 1. Whom somebody is drawn to says `seeking` already, and the same word can mean different people. */
const VERGLEICH: Partial<Record<Feld, (a: string, b: string) => number>> = {
  bedeutung_sexualitaet: skala,
  naehe_zaertlichkeit: skala,
  beduerfnis: gemeinsam,
  vorlieben: gemeinsam,
  grenzen: gemeinsam,
  beziehungsmodell: (a, b) => Number(a === b),
}
