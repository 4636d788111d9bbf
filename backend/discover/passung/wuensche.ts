import { eintrag } from '../../../src/shell/eintrag'
import type { LEBENSSTIL } from '../../../src/texts/kennungen/wunschwahl'
import type { NurLesbar } from '../../lager/beobachten'
import type { MeinProfil } from '../../profile/typen'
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
const ALTER: Praeferenzen[string] = {
  value: { juenger: 5, aelter: 10, richtung: 'beides' },
  weight: 'bevorzugt',
}

type Praeferenzen = NurLesbar<MeinProfil['praeferenzen']>
type Werte = Partial<Record<'wert' | 'km' | 'von' | 'bis' | 'juenger' | 'aelter' | 'richtung', unknown>>

/** Whether a person is what the member wishes for; undefined where nothing can be compared. */
type Vergleich = (ich: Mensch, wer: Mensch, km: number | null) => boolean | undefined

export interface Wunsch {
  muss: boolean
  passt: Vergleich
}

function vergleich(key: string, value: unknown): Vergleich | undefined {
  const werte = (value ?? {}) as Werte
  if (key === 'alter') return alterspanne(werte)
  if (key === 'groesse') {
    const [von, bis] = [Number(werte.von), Number(werte.bis)]
    return (_, { angaben: { height_cm: cm } }) => (von && cm ? cm >= von && cm <= bis : undefined)
  }
  if (key === 'entfernung') {
    const weit = Number(werte.km)
    return (_ich, _wer, km) => (weit && km !== null ? km <= weit : undefined)
  }
  const wunsch = werte.wert
  const frage = eintrag(FRAGEN, key)
  if (wunsch === undefined || wunsch === null || wunsch === '' || (Array.isArray(wunsch) && !wunsch.length)) {
    return undefined
  }
  return frage && ((ich, wer, km) => frage(wunsch, wer, ich, km))
}

function alterspanne({ richtung, juenger = 5, aelter = 10 }: Werte): Vergleich | undefined {
  if (richtung === 'egal') return undefined
  const von = richtung === 'aelter' ? 0 : -Number(juenger)
  const bis = richtung === 'juenger' ? 0 : Number(aelter)
  return (ich, wer) => {
    const mehr = wer.alter - ich.alter
    return wer.alter && ich.alter ? mehr >= von && mehr <= bis : undefined
  }
}

export const wuenscheVon = (praeferenzen: Praeferenzen): Wunsch[] =>
  Object.entries({ alter: ALTER, ...praeferenzen }).flatMap(([key, { value, weight }]) => {
    const passt = weight === 'egal' ? undefined : vergleich(key, value)
    return passt ? [{ passt, muss: weight === 'muss' }] : []
  })

/** Whether a person is not what the member's partner must be. What they do not tell speaks neither for nor against them. */
export const ausgeschlossen = (ich: Mensch, wer: Mensch, km: number | null): boolean =>
  ich.wuensche.some(({ passt, muss }) => muss && passt(ich, wer, km) === false)

/** How far a person is what the member wishes for, from 0 to 1; undefined while nothing can be compared. */
export function wunschpassung(ich: Mensch, wer: Mensch, km: number | null): number | undefined {
  let [erfuellt, verglichen] = [0, 0]
  for (const { passt } of ich.wuensche) {
    const antwort = passt(ich, wer, km)
    if (antwort !== undefined) verglichen++
    if (antwort) erfuellt++
  }
  return verglichen ? erfuellt / verglichen : undefined
}
