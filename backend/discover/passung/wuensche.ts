import { eintrag } from '../../../src/shell/eintrag'
import type { LEBENSSTIL } from '../../../src/texts/kennungen/wunschwahl'
import type { Mensch } from './mensch'

const SPORT = ['sport', 'laufen', 'schwimmen', 'velo', 'yoga', 'wandern', 'tanzen']
const NATUR = ['natur', 'wandern', 'garten', 'tiere', 'velo']
const KULTUR = ['kultur', 'kino', 'theater', 'musik', 'konzerte', 'lesen']

type Angaben = Mensch['angaben']

const mag = ({ interests = [] }: Angaben, welche: readonly string[]): boolean | undefined =>
  interests.length ? interests.some((eines) => welche.includes(eines)) : undefined

const ab = (wert: number | undefined, mindestens: number) => wert && wert >= mindestens

/** How somebody lives, as their profile tells it. */
const LEBENSSTILE: Record<(typeof LEBENSSTIL)[number], (angaben: Angaben) => boolean | undefined> = {
  sportlich: (angaben) => mag(angaben, SPORT),
  naturnah: (angaben) => mag(angaben, NATUR),
  kulturell: (angaben) => mag(angaben, KULTUR),
  gesellig: ({ personality }) => ja(ab(personality?.introvertiert_extrovertiert, 4)),
  ruhig: ({ personality }) => ja(personality?.ruhig_lebhaft && personality.ruhig_lebhaft <= 2),
  spontan_leben: ({ personality }) => ja(personality?.spontan_planend && personality.spontan_planend <= 2),
}

const ja = (wert: unknown): boolean | undefined => (wert === undefined ? undefined : Boolean(wert))

/** Undefined without a wish, or where the person tells nothing. */
type Frage = (wunsch: unknown, wer: Mensch, ich: Mensch, km: number | null) => boolean | undefined

const gleich =
  (feld: keyof Angaben): Frage =>
  (wunsch, { angaben }) =>
    angaben[feld] ? angaben[feld] === wunsch : undefined

const eines =
  (feld: 'interests' | 'languages'): Frage =>
  (wunsch, { angaben }) =>
    Array.isArray(wunsch) ? angaben[feld]?.some((wert) => wunsch.includes(wert)) : undefined

const STUFEN = ['nein', 'gelegentlich', 'regelmaessig']

/** Whoever minds less also takes those who do less. */
const hoechstens =
  (feld: 'smoking' | 'alcohol'): Frage =>
  (wunsch, { angaben }) => {
    const [darf, tut] = [wunsch === 'ja' ? 'regelmaessig' : wunsch, angaben[feld]].map((wert) =>
      STUFEN.indexOf(wert === 'ja' ? 'regelmaessig' : String(wert)),
    )
    return darf === undefined || tut === undefined || tut < 0 ? undefined : tut <= darf
  }

const FRAGEN: Record<string, Frage> = {
  lebensstil: (wunsch, { angaben }) => {
    const antworten = Array.isArray(wunsch)
      ? wunsch.map((stil) => eintrag(LEBENSSTILE, stil)?.(angaben)).filter((eine) => eine !== undefined)
      : []
    return antworten.length ? antworten.includes(true) : undefined
  },
  beruf: gleich('industry'),
  bildung: gleich('education'),
  kinder: (wunsch, { angaben }) =>
    wunsch === 'egal' || !angaben.children
      ? undefined
      : (angaben.children === 'keine') === (wunsch === 'keine'),
  kinderwunsch: (wunsch, { angaben: { wants_children } }) =>
    !wants_children || wunsch === 'offen' || wants_children === 'offen'
      ? undefined
      : wants_children === wunsch,
  rauchen: hoechstens('smoking'),
  alkohol: hoechstens('alcohol'),
  freizeit: eines('interests'),
  sport: (wunsch, { angaben }) => (wunsch === 'regelmaessig' ? mag(angaben, SPORT) : undefined),
  reisen: (wunsch, { angaben }) => {
    const reist = mag(angaben, ['reisen'])
    return wunsch === 'gelegentlich' || reist === undefined ? undefined : reist === (wunsch === 'viel')
  },
  kommunikation: (wunsch, { angaben: { personality } }) =>
    personality?.comm_style && personality.comm_style === wunsch,
  naehe_freiraum: (wunsch, { angaben: { personality } }) =>
    personality?.naehe && Math.abs(personality.naehe - Number(wunsch)) <= 1,
  beziehungsziel: gleich('goal'),
  sprache: eines('languages'),
  religion: gleich('religion'),
} as Record<string, Frage>

/** What a member expects who has set no age. */
const ALTER: Mensch['praeferenzen'][string] = {
  value: { juenger: 5, aelter: 10, richtung: 'beides' },
  weight: 'bevorzugt',
}

type Werte = Partial<Record<'wert' | 'km' | 'von' | 'bis' | 'juenger' | 'aelter' | 'richtung', unknown>>

function erfuellt(key: string, value: unknown, ich: Mensch, wer: Mensch, km: number | null) {
  const werte = (value ?? {}) as Werte
  if (key === 'alter') {
    const mehr = wer.alter - ich.alter
    if (werte.richtung === 'egal' || !wer.alter || !ich.alter) return undefined
    const [juenger, aelter] = [Number(werte.juenger ?? 5), Number(werte.aelter ?? 10)]
    return (
      mehr >= (werte.richtung === 'aelter' ? 0 : -juenger) &&
      mehr <= (werte.richtung === 'juenger' ? 0 : aelter)
    )
  }
  if (key === 'groesse') {
    const cm = wer.angaben.height_cm
    return werte.von && cm ? cm >= Number(werte.von) && cm <= Number(werte.bis) : undefined
  }
  if (key === 'entfernung') return werte.km && km !== null ? km <= Number(werte.km) : undefined
  const wunsch = werte.wert
  if (wunsch === undefined || wunsch === null || wunsch === '' || (Array.isArray(wunsch) && !wunsch.length)) {
    return undefined
  }
  return eintrag(FRAGEN, key)?.(wunsch, wer, ich, km)
}

/** Each wish that can be compared. What a person does not tell speaks neither for nor against them. */
function vergleiche(ich: Mensch, wer: Mensch, km: number | null) {
  return Object.entries({ alter: ALTER, ...ich.praeferenzen }).flatMap(([key, { value, weight }]) => {
    const passt = weight === 'egal' ? undefined : erfuellt(key, value, ich, wer, km)
    return passt === undefined ? [] : [{ passt, muss: weight === 'muss' }]
  })
}

/** Whether a person is not what the member's partner must be. */
export const ausgeschlossen = (ich: Mensch, wer: Mensch, km: number | null): boolean =>
  vergleiche(ich, wer, km).some(({ passt, muss }) => muss && !passt)

/** How far a person is what the member wishes for, from 0 to 1; undefined while nothing can be compared. */
export function wunschpassung(ich: Mensch, wer: Mensch, km: number | null): number | undefined {
  const alle = vergleiche(ich, wer, km)
  return alle.length ? alle.filter(({ passt }) => passt).length / alle.length : undefined
}
