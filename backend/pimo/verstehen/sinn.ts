import { falten } from '../../../src/shell/schreibweise/falten'
import type { Sprache } from '../../../src/texts/sprachen'
import { sprache } from '../../texte'
import { wissen } from './sprachwissen'
import { vertippt } from './vertippt'

/** Whoever a text names stands in it as this while its meaning is read. */
export const NAME = '§'

interface Ausdruck {
  sinn: string
  worte: Wortform[]
}

interface Wortform {
  wort: string
  /** Any ending, or any beginning. */
  offen?: 'hinten' | 'vorne'
}

type Wortschatz = ReadonlyMap<string, readonly Ausdruck[]>

/** Lists whose places are numbers: the third of "wochentage" is "wt2". */
const REIHEN: Readonly<Record<string, [vorne: string, ab: number]>> = {
  zahlen: ['w', 1],
  uhren: ['h', 1],
  halbe: ['halbe', 1],
  tage: ['o', 1],
  datum: ['d', 1],
  gruppen: ['z', 1],
  wochentage: ['wt', 0],
  kurz: ['kurz', 0],
  monate: ['m', 1],
}

const ANFANG = 2
/** No expression has more words. */
const LAENGSTES = 8
/** Letters of a day's name that a slip leaves readable. */
const TAGESNAME = 6
const VORNE_OFFEN = '*'

const ERSATZ: Readonly<Record<string, string>> = { ß: 'ss', ł: 'l', ı: 'i', œ: 'oe' }

/** A word as it is compared; dialects write long vowels, and "i", at will. */
function laut(wort: string): string {
  const klein = falten(wort).replace(/[ßłıœ]/g, (zeichen) => ERSATZ[zeichen] ?? zeichen)
  return sprache() === 'de' ? klein.replaceAll('y', 'i').replace(/([aeiou])\1+/g, '$1') : klein
}

const worteIn = (text: string): string[] => (text.match(/[\p{L}\p{M}]+|\d+/gu) ?? []).map(laut)

const wortschaetze = new Map<Sprache, Wortschatz>()

function wortschatz(): Wortschatz {
  const da = wortschaetze.get(sprache())
  if (da) return da
  const alle = Object.entries(wissen().sinne).flatMap(([sinn, liste]) => {
    const [vorne, ab] = REIHEN[sinn] ?? []
    return liste
      .split(', ')
      .flatMap((eines, platz) =>
        eines.split('/').map((wort) => ausdruck(vorne ? `${vorne}${platz + (ab ?? 0)}` : sinn, wort)),
      )
  })
  // A "-" stands for none: it would fit everywhere, and lead no further.
  const worte = alle.filter(({ worte: [erstes] }) => erstes?.wort)
  const neu = Map.groupBy(worte, ({ worte: [erstes] }) =>
    erstes?.offen === 'vorne' ? VORNE_OFFEN : (erstes?.wort ?? '').slice(0, ANFANG),
  )
  wortschaetze.set(sprache(), neu)
  return neu
}

const ausdruck = (sinn: string, geschrieben: string): Ausdruck => ({
  sinn,
  worte: geschrieben.split(' ').flatMap((eines) =>
    worteIn(eines).map((wort) => ({
      wort,
      ...(eines.endsWith('*') && { offen: 'hinten' as const }),
      ...(eines.startsWith('*') && { offen: 'vorne' as const }),
    })),
  ),
})

/** What a text says, in words that are the same for every language: " wt5 um 8 mit _ _". What it doesn't know is "_". */
export function sinnVon(text: string): string {
  const schatz = wortschatz()
  const stuecke = inStuecke(text)
  let sinn = ''
  for (let i = 0; i < stuecke.length; ) {
    const { wort = '', fest } = stuecke[i] ?? {}
    if (fest) {
      sinn += ` ${fest}`
      i++
      continue
    }
    const rest = stuecke.slice(i, i + LAENGSTES).map((eines) => eines.wort ?? '')
    const bestes = laengster(schatz, rest) ?? vertippterTag(schatz, wort)
    const ende = bestes ? endungVon(schatz, bestes, rest) : ''
    sinn += bestes ? ` ${bestes.sinn}${ende}` : /^\d/.test(wort) ? ` ${wort}` : ' _'
    i += bestes?.worte.length ?? 1
  }
  return sinn
}

/** The expression that covers most of what begins here. */
function laengster(schatz: Wortschatz, rest: readonly string[]): Ausdruck | undefined {
  const anfang = rest[0]?.slice(0, ANFANG) ?? ''
  return [...(schatz.get(anfang) ?? []), ...(schatz.get(VORNE_OFFEN) ?? [])]
    .filter(({ worte }) => worte.every((eines, n) => passt(eines, rest[n] ?? '')))
    .reduce<Ausdruck | undefined>(
      (bestes, eines) => (!bestes || umfang(eines) > umfang(bestes) ? eines : bestes),
      undefined,
    )
}

/** "Donerstag", "Wendesday": the days are worth a guess. */
const vertippterTag = (schatz: Wortschatz, da: string): Ausdruck | undefined =>
  schatz
    .get(da.slice(0, ANFANG))
    ?.find(({ sinn, worte: [erstes] }) => /^wt/.test(sinn) && vertippt(da, erstes?.wort ?? '', TAGESNAME))

function passt({ wort, offen }: Wortform, da: string): boolean {
  if (!offen) return da === wort
  return offen === 'hinten' ? da.startsWith(wort) : da.endsWith(wort)
}

/** Words count before letters, and a whole word before the beginning of one. */
const umfang = ({ worte }: Ausdruck): number =>
  worte.reduce((bisher, { wort, offen }) => bisher + 100 + wort.length - (offen ? 0.5 : 0), 0)

/** "Freitagabend" is a Friday and an evening. */
function endungVon(schatz: Wortschatz, { worte }: Ausdruck, rest: readonly string[]): string {
  const ende = (rest[worte.length - 1] ?? '').slice(worte.at(-1)?.wort.length)
  const sinn = ende.length > 2 ? laengster(schatz, [ende])?.sinn : undefined
  return sinn && /^(morgen|frueh|mittags|nachmittags|abends|nachts)$/.test(sinn) ? ` ${sinn}` : ''
}

/** Words, and what figures say by themselves: "t18:30", "p12.6." where a point may part a date or a time, "o4" for "4.". */
function inStuecke(text: string): { wort?: string; fest?: string }[] {
  const formen =
    /(\d{1,2}(?:[:.]\d\d)?)\s?[-–]\s?\d{1,2}(?:[:.]\d\d)?(?![\d.])|(\d{1,2})[:hH](\d\d)(?!\d)|(\d{1,2})[./]\s?(\d{1,2})(?!\d)(?:[./]\s?(\d{4}|\d{2})?(?!\d))?|(\d{1,2})\.(?!\d)|(\d{1,2})i(?![\p{L}\p{M}])|[§,]|[\p{L}\p{M}]+|\d+/gu
  return [...text.matchAll(formen)].flatMap(
    ([ganz, von, stunde, minute, tag, monat, jahr, ordnung, stundeI]) => {
      if (von) return inStuecke(von)
      if (stunde) return { fest: `t${stunde}:${minute}` }
      if (tag) return { fest: `p${tag}.${monat}.${jahr ?? ''}` }
      if (ordnung) return { fest: `o${ordnung}` }
      // Dialects say "am 7i" for seven o'clock.
      if (stundeI) return { fest: `h${stundeI}` }
      if (ganz === ',') return { fest: ganz }
      return ganz === NAME ? { fest: 'name' } : { wort: laut(ganz) }
    },
  )
}
