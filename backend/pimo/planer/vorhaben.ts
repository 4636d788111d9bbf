import { CODES } from '../../../src/texts/sprachen'
import { nameVon } from '../../chats/wer'
import { verbundene } from '../../friends/verbundene'
import { aufenthalt } from '../../map/ort'
import { ortstag, wanduhr } from '../../partner/ortszeit'
import { ortIn } from '../../profile/ort/orte'
import { inSprache } from '../../texte'
import type { Zustand } from '../../zustand'
import { bekannteIn, sinnVon } from '../verstehen/sinn'
import { wissen } from '../verstehen/sprachwissen'
import { ohneVerneintes } from '../verstehen/verneint'
import { vertippt } from '../verstehen/vertippt'
import { istTag, type Jetzt, wannIn } from '../verstehen/wann'
import { genannteIn, istJemand } from '../verstehen/wer'
import { wievieleIn } from '../verstehen/wieviele'
import {
  gefunden,
  inBesterSprache,
  istGross,
  liste,
  neben,
  ohneGross,
  schlicht,
  treffer,
  woerter,
} from '../verstehen/woerter'
import { gleich } from '../worte'
import { ARTEN, type Artname } from './arten'
import type { Plan } from './typen'

export interface Vorhaben {
  art?: Artname
  titel?: string
  tag?: string
  /** Any day of that week will do. */
  woche?: true
  uhr?: string
  wo?: { lat: number; lon: number }
  /** For how many, with the member; friends who are named need not be counted. */
  personen?: number
  /** It takes no business: one runs and walks anywhere. */
  ohneBetrieb?: boolean
  /** For each name, the friends who bear it. */
  freunde: string[][]
  fremde: string[]
  /** How many come along whom nobody has named. */
  angehoerige: number
}

/** What the member has told of a plan so far. Each answer adds to the sentence before, or corrects it. */
export function vorhabenVon(zustand: Zustand, wer: string, { gesagt, zone, seit }: Plan): Vorhaben {
  const ich = zustand.mitglieder[wer]
  const namen = new Map(ich && verbundene(zustand, ich).map((eines) => [eines, nameVon(zustand, eines)]))
  const land = ich?.konto.country ?? ''
  const als = { tag: ortstag(seit, zone), uhr: wanduhr(seit, zone).slice(11, 16) }
  let bisher: Vorhaben = { freunde: [], fremde: [], angehoerige: 0 }
  for (const { text, auf } of gesagt) {
    if (auf === 'wo') {
      const wo = ortIn(text, land)
      if (wo) bisher = { ...bisher, wo: { lat: wo.lat, lon: wo.lon } }
      continue
    }
    const { freunde, fremde, angehoerige, ...neu } = verstanden(text, als, namen, land)
    bisher = {
      ...bisher,
      // Another day leaves nothing of the one named before.
      ...(neu.tag && { woche: undefined }),
      ...Object.fromEntries(Object.entries(neu).filter(([, wert]) => wert !== undefined)),
      freunde: [...bisher.freunde, ...freunde],
      fremde: [...bisher.fremde, ...fremde],
      angehoerige: bisher.angehoerige + angehoerige,
    }
    if (auf === 'was') {
      const art = angeboten(text)
      if (art) Object.assign(bisher, { art, titel: undefined })
      else bisher.titel ??= gross(text.trim())
    }
  }
  return bisher
}

/** Whether somebody who asks for something else means a plan: what, and when or with whom. Yesterday is over. */
export const istVorhaben = ({ art, tag, freunde }: Vorhaben, heute: string): boolean =>
  art !== undefined && (tag ? tag >= heute : freunde.length > 0)

const verstanden = (text: string, jetzt: Jetzt, namen: ReadonlyMap<string, string>, land: string): Vorhaben =>
  inBesterSprache(
    () => {
      const jemand = istJemand(text, namen)
      const gewollt = ohneVerneintes(text, (wort) => istTag(wort) || jemand(wort))
      // Barbara is no bar, and May no month.
      const { freunde, fremde, rest } = genannteIn(gewollt, namen)
      const { art, titel, ohneBetrieb } = artIn(rest)
      const { personen, angehoerige, rest: sinn } = wievieleIn(sinnVon(rest))
      const wann = wannIn(sinn, jetzt, art && ARTEN[art].uhr)
      const wo = ortGenannt(rest, land)
      const gemeint = { art, titel, ohneBetrieb, ...wann, wo, personen, freunde, fremde, angehoerige }
      return { gemeint, bekannt: bekannteIn(text) + Number(art !== undefined) }
    },
    ({ bekannt }) => bekannt,
  ).gemeint

/** The kind whose search word says it best, and how the member has put it. */
function artIn(text: string): Pick<Vorhaben, 'art' | 'titel' | 'ohneBetrieb'> {
  const { arten, draussen, tisch } = wissen()
  const [beste] = (Object.keys(ARTEN) as Artname[])
    .map((art) => ({ art, laenge: treffer(text, arten[art]) }))
    .sort((a, b) => b.laenge - a.laenge)
  // Whoever wants a table wants to eat.
  if (!beste?.laenge) return treffer(text, tisch) ? { art: 'essen' } : {}
  const suchwort = gefunden(text, arten[beste.art]).sort((a, b) => b.length - a.length)[0] ?? ''
  const worte = woerter(text)
  const laenge = suchwort.split(' ').length
  const ab = worte.findIndex((_, i) =>
    worte
      .slice(i, i + laenge)
      .map(({ gleich }) => gleich)
      .join(' ')
      .startsWith(suchwort),
  )
  const getippt = worte
    .slice(ab, ab + laenge)
    .map(({ wort }) => wort)
    .join(' ')
  const gemeint = arten[beste.art].split(',').find((wort) => vertippt(schlicht(getippt), schlicht(wort)))
  return {
    art: beste.art,
    // Friends read it.
    titel: gross(gemeint?.trim() ?? getippt),
    ohneBetrieb: liste(draussen).some((wort) => suchwort.startsWith(wort)),
  }
}

/** The kind that Pimo has offered in these words, in whichever language they were read. */
const angeboten = (text: string): Artname | undefined =>
  (Object.keys(ARTEN) as Artname[]).find((art) =>
    CODES.some((code) => gleich(inSprache(code, ARTEN[art].name)) === gleich(text)),
  )

const gross = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1)

/** Only what stands beside an "in": many a word is a village too. */
function ortGenannt(text: string, land: string): Vorhaben['wo'] {
  const stellen = neben(woerter(text), wissen().ort)
  for (const [erstes, zweites] of stellen) {
    // Names have a capital, in scripts that know any.
    if (!erstes || (!istGross(erstes.wort) && !ohneGross(erstes.wort))) continue
    const ort = ortIn([erstes.wort, zweites?.wort].join(' '), land)
    if (ort) return { lat: ort.lat, lon: ort.lon }
  }
  return undefined
}

export const woGesucht = (zustand: Zustand, ich: string, { wo }: Vorhaben) =>
  wo ?? aufenthalt(zustand, ich)?.punkt
